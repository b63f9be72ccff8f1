/*
 * Walks one page through the agent's messages, personal data, company and password in a single
 * long test, then closes a second account on the same page. The parts depend on their order: the
 * unread count taken at the start must return once the rejection has been read, and the password
 * set midway is the one used to log in again. The backend's records supply what the page can't
 * tell, such as which report is pending and the address of the new photo.
 */
import { type App, expect, test } from './app.ts';
import { row, uploadAvatar } from './formSteps.ts';
import { person } from './people.ts';

const open = async (app: App, ...names: string[]) => {
  for (const name of names) await app.button(name).last().click();
};

test('messages, personal data, company, password, and closing an account', async ({
  app,
  page,
  backend,
  browser,
}) => {
  test.setTimeout(120_000);
  // A count of 0 gives just `消息`, because `0 || ''` is the empty string; a count of 3 gives `3消息`.
  const badge = (count: number) => expect(app.tab('消息')).toHaveText(`${count || ''}消息`);
  const { messages, reports, accounts } = backend.records;

  // After an auditor has rejected a report, a message leads the agent to it.
  await app.open('agent');
  // Stored before the rejection, because the later checks are relative to it: one more when the
  // message arrives, the same again when it has been read.
  const before = messages.filter(({ account, isRead }) => account.login === 'agent' && !isRead).length;
  await badge(before);
  const report = reports.find(({ agent, status }) => agent.login === 'agent' && status === 'pending');
  if (!report) throw new Error('no report waits');
  const auditor = await person(browser, backend, 'auditor');
  await auditor.goTo('EstateReject', { houseVerifyId: report.id, rejectType: 0 });
  await auditor.field('驳回原因').fill('客户已到访');
  await auditor.text('提交').click();
  await expect(auditor.toast()).toHaveText('驳回成功');

  await app.comeBack();
  await badge(before + 1);
  await app.tab('消息').click();
  await app.text('客源消息').click();
  const message = page.getByRole('button', { name: /^报备单驳回/ }).first();
  await expect(message).toContainText('[未读] 报备单驳回，原因：客户已到访');
  await message.click();
  await page.getByRole('link', { name: report.number }).click();
  await expect(app.text('报备信息').first()).toBeVisible();
  await expect(app.text('客户已到访').last()).toBeVisible();
  // Two steps back, from the report through the message to the list, where the same row must have
  // lost its mark.
  await app.back();
  await app.back();
  await expect(message).not.toContainText('[未读]');
  await app.back();
  await badge(before);

  // A new photo and name appear wherever the agent is shown.
  await app.tab('我的').click();
  await open(app, '个人信息', '编辑资料');
  await row(app, '设置头像').click();
  await app.text('重新上传').last().click();
  await uploadAvatar(app);
  await app.field('姓名').fill('陈小明');
  await open(app, '保存');
  await app.expectToast('保存成功');
  const photo = accounts.find(({ login }) => login === 'agent')?.personal.onePhotoUrl;
  const showsNew = async () => {
    // `toBeVisible` fails if its locator matches several elements, so hidden copies of the name
    // are left out.
    await expect(app.text('陈小明').locator('visible=true')).toBeVisible();
    await expect(page.locator(`img[src*="${photo}"]`).locator('visible=true')).toBeVisible();
  };
  await expect(app.text('个人主页')).toBeVisible();
  await showsNew();
  await app.back();
  await showsNew();
  await open(app, '通讯录');
  await app.text('安栖湖西店（4）').click();
  await showsNew();
  await app.back();
  await app.back();

  await open(app, '切换');
  await page.getByRole('radio', { name: '苏州园区公司' }).click();
  await expect(app.text('切换公司')).toBeHidden();
  await expect(app.text('苏州园区公司')).toBeVisible();

  // A changed password requires a new login.
  await open(app, '设置中心', '修改密码');
  await app.field('旧密码').fill('Pass1234');
  await app.field('新密码').fill('Fresh2027');
  await app.field('确认密码').fill('Fresh2027');
  await open(app, '确认修改');
  await app.expectToast('密码重置成功，请重新登录');
  await app.login('agent', 'Fresh2027');
  await app.tab('我的').click();
  // The company chosen before the password change must still be selected after the new login.
  await expect(app.text('苏州园区公司')).toBeVisible();
  await open(app, '退出登录');
  await app.text('确认').click();

  // On the same phone, another user closes their account.
  await app.login('finance');
  await app.tab('我的').click();
  await open(app, '设置中心', '账号注销', '下一步', '获取验证码');
  await app.expectToast('发送成功，请耐心等待！');
  await app.field('验证码').fill('123456');
  await open(app, '提交注销');
  await app.text('确认').click();
  await app.expectToast('注销成功');
  // The same login worked a moment ago, so its refusal shows that the account is closed.
  await app.login('finance');
  await app.expectToast('账号或密码错误');
});
