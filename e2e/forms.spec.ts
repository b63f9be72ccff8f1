/*
 * Tries the form controls on the gallery pages `forms`, `formsTable` and `formsRows`, from single
 * fields and wheels to a long form with its error messages. Where wheels are involved, `row` finds
 * the field that opens them, `turn` selects an entry and waits until it counts as selected, and
 * "确定" hands the selection to the field. Tests that depend on the time install the page's clock
 * before the gallery opens, so that the form starts from a known moment.
 */
import { type App, expect, test } from './app.ts';
import { row } from './formSteps.ts';

/**
 * The grey marks a placeholder and the dark tone a chosen value. Both are written as `rgb(...)`,
 * since `toHaveCSS` compares the computed style.
 */
const GREY = 'rgb(153, 153, 153)';
const DARK = 'rgb(51, 51, 51)';

/**
 * Counts the wheels on the page in document order. For a date and time these are year, month, day,
 * hour and minute, from 0 to 4.
 */
const wheel = ({ page }: App, index: number) => page.getByRole('listbox').nth(index);

/** Presses an entry, so that its wheel turns to it. */
const turn = async (app: App, index: number, text: string) => {
  // Without `exact`, the name 3 would also match 13, 23 and 30.
  const entry = wheel(app, index).getByRole('option', { name: text, exact: true });
  // Sends the event straight to the entry, which may lie outside the visible part of the wheel,
  // where a real click couldn't reach it.
  await entry.dispatchEvent('click');
  await expect(entry).toHaveAttribute('aria-selected', 'true');
};

test('only "确定" changes a picked value', async ({ app, page }) => {
  await app.openGallery('forms');
  const estate = row(app, '意向楼盘');
  await expect(estate.getByText('请选择')).toHaveCSS('color', GREY);

  // The ways to leave are a press outside the wheels, "取消" and the browser's back. They are kept
  // as functions, so that each runs in its own round with the wheels open.
  const leaveBy = [() => page.mouse.click(187, 100), () => app.text('取消').click(), () => page.goBack()];
  for (const leave of leaveBy) {
    await estate.click();
    await turn(app, 0, '园区星湖公馆');
    await leave();
    await expect(app.text('确定')).toBeHidden();
    await expect(estate).toContainText('请选择');
  }

  await estate.click();
  await turn(app, 0, '园区星湖公馆');
  await app.text('确定').click();
  await expect(estate.getByText('园区星湖公馆')).toHaveCSS('color', DARK);

  await estate.click();
  // The placeholder is an entry of the wheel as well, and confirming it empties the field.
  await turn(app, 0, '请选择');
  await app.text('确定').click();
  await expect(estate.getByText('请选择')).toHaveCSS('color', GREY);
});

test('wheels depend on each other, and react to mouse and touch', async ({ app, page }) => {
  await app.openGallery('forms');
  await row(app, '生日').click();
  // Goes by way of March, since the 31st must exist before it can be lost. On the change to
  // February the day falls from 31 to 28, which also shows that the year selected at first isn't a
  // leap year.
  await turn(app, 1, '3');
  await turn(app, 2, '31');
  await turn(app, 1, '2');
  await expect(wheel(app, 2).getByRole('option', { selected: true })).toHaveText('28');

  const years = await wheel(app, 0).boundingBox();
  if (!years) throw new Error('no wheel');
  const [x, y] = [years.x + years.width / 2, years.y + years.height / 2];
  const year = app.page.getByRole('listbox', { name: '年' }).getByRole('option', { selected: true });

  // An entry takes about 49 pixels, as the step from 1992 to 1993 below shows. A drag of 97 ends
  // just short of two entries, so the wheel has to come to rest on one by itself.
  await app.drag([x, y], [x, y - 97]);
  await expect(year).toHaveText('1992');
  await page.mouse.wheel(0, 49);
  await expect(year).toHaveText('1993');

  await app.swipe([x, y], [x, y + 150]);
  await expect(year).not.toHaveText('1993');

  // The wheel keeps turning for a moment after the touch.
  let chosen: string | null = null;
  // Passes once two readings in a row, 400 ms apart, agree. The first attempt compares with null
  // and so has to fail.
  await expect(async () => {
    const before = chosen;
    chosen = await year.textContent();
    expect(chosen).toBe(before);
  }).toPass({ intervals: [400] });
  await app.text('确定').click();
  // The 28th exists in any February, so the day stays the same whichever year the swipe ended on.
  await expect(row(app, '生日')).toContainText(`${chosen}-02-28`);
});

test('a code can be requested once a minute, with a valid number', async ({ app, page }) => {
  await page.clock.install();
  await app.openGallery('forms');
  await app.text('获取验证码').click();
  await app.expectToast('请输入正确的手机号！');
  await expect(app.text('获取验证码')).toBeVisible();

  await page.getByRole('textbox', { name: '手机号' }).fill('13800000001');
  // Stops the page's clock at a moment ahead of it, so that from here the countdown moves only by
  // `runFor` and `fastForward`.
  await page.clock.pauseAt(Date.now() + 60_000);
  await app.text('获取验证码').click();
  await expect(app.text('60s')).toBeVisible();
  await page.clock.runFor(1000);
  await expect(app.text('59s')).toBeVisible();
  // While the phone sleeps, timers stop, but the clock doesn't.
  await page.clock.fastForward(39_000);
  // 59 less 39 gives 20. `fastForward` fires a due timer at most once, so a countdown that merely
  // counted its ticks would show 58s.
  await expect(app.text('20s')).toBeVisible();
  await page.clock.runFor(20_000);
  await expect(app.text('获取验证码')).toBeVisible();
});

test('a field drops what its pattern forbids', async ({ app, page }) => {
  await app.openGallery('forms');
  const area = page.getByRole('textbox', { name: '面积' });
  // Types key by key, so that the field has to refuse the a by itself and still take the 3 after
  // it.
  await area.pressSequentially('12a3');
  await expect(area).toHaveValue('123');
  // An empty text must be accepted too, or the field couldn't be cleared.
  await area.fill('');
  await expect(area).toHaveValue('');
});

test('pressing the last lit star switches it off', async ({ app, page }) => {
  await app.openGallery('forms');
  const lit = page.getByRole('checkbox', { name: /星$/, checked: true });
  // Each pair holds the star to press and the number lit afterwards. The second press on 3 leaves
  // 2, as 3 was the last one lit; 1 then lowers 2 to 1, and pressed again it leaves none.
  const presses = [
    ['3星', 3],
    ['3星', 2],
    ['1星', 1],
    ['1星', 0],
  ] as const;
  for (const [star, count] of presses) {
    await page.getByRole('checkbox', { name: star }).click();
    await expect(lit).toHaveCount(count);
  }
});

test('a time from now on can be picked and cleared', async ({ app, page }) => {
  await page.clock.install({ time: new Date('2026-12-30T22:58:00+08:00') });
  await app.openGallery('forms');
  const arrival = row(app, '到访日期');
  await arrival.click();
  // At 22:58 today has just these two hours left.
  await expect(wheel(app, 3).getByRole('option')).toHaveText(['22', '23']);
  // The day has to be turned first, since 09 isn't offered on the 30th.
  await turn(app, 2, '31');
  await turn(app, 3, '09');
  await turn(app, 4, '05');
  await app.text('确定').click();
  await expect(arrival).toContainText('2026-12-31 09:05');

  await app.button('清空带看时间').click();
  await expect(row(app, '带看时间')).toContainText('请选择');
});

test('wheels turned in quick succession save the time that they show', async ({ app, page }) => {
  await page.clock.install({ time: new Date('2026-12-30T07:10:00+08:00') });
  await app.openGallery('forms');
  const arrival = row(app, '到访日期');
  await arrival.click();
  // Waits until the last wheel has come into view, as the presses below don't wait for anything.
  await expect(wheel(app, 4)).toBeInViewport();
  // Inside the page, as a driver would wait for each response.
  await page.evaluate(async () => {
    // Takes the first entry with this text in document order, so 31 is found among the days before
    // any minutes. A missing entry is passed over silently and would show only in the final check.
    const press = (text: string) =>
      Array.from(document.querySelectorAll<HTMLElement>('[role=option]'))
        .find((entry) => entry.textContent === text)
        ?.click();
    press('31');
    // Long enough for the first wheel to start turning, but short enough that the second press
    // comes while it still does.
    await new Promise((resolve) => setTimeout(resolve, 60));
    press('2027');
  });
  await app.waitForScrollEnd();
  await app.text('确定').click();
  await expect(arrival).toContainText('2027-12-31 07:10');
});

test('a press on a turning wheel does not keep the others from following it', async ({ app, page }) => {
  await app.openGallery('forms');
  await row(app, '生日').click();
  await turn(app, 1, '3');
  await turn(app, 2, '31');
  const months = await wheel(app, 1).boundingBox();
  if (!months) throw new Error('no wheel');
  // The pointer has to rest over the months before they turn, so that the button goes down on a
  // wheel in motion.
  await page.mouse.move(months.x + months.width / 2, months.y + months.height / 2);
  await wheel(app, 1).getByRole('option', { name: '2', exact: true }).dispatchEvent('click');
  await page.mouse.down();
  // The button stays down until the turning is over; the days must have followed from 31 to 28
  // nevertheless.
  await app.waitForScrollEnd();
  await page.mouse.up();
  await expect(wheel(app, 2).getByRole('option', { selected: true })).toHaveText('28');
});

test('a reversed range is put in order', async ({ app, page }) => {
  await app.openGallery('forms');
  const from = page.getByRole('textbox', { name: '总预算最低价格' });
  const to = page.getByRole('textbox', { name: '总预算最高价格' });
  // Typed key by key, so that the third decimal is refused: 20.555 becomes 20.55.
  await from.pressSequentially('20.555');
  await to.fill('5');
  // The fields are put in order when one is left, and `fill` alone keeps the focus.
  await to.blur();
  await expect(from).toHaveValue('5');
  await expect(to).toHaveValue('20.55');
});

test('a long form reports its first error and shows the field', async ({ app, page }) => {
  await app.openGallery('formsTable');
  const save = app.text('保存');
  // Tries to save and expects one particular complaint, which shows how far the form has been
  // accepted.
  const told = async (text: string) => {
    await save.click();
    await app.expectToast(text);
  };
  const pick = async (title: string, text: string) => {
    await row(app, title).click();
    await turn(app, 0, text);
    await app.text('确定').click();
  };
  const field = (name: string) => app.field(name);
  // The boxes share one name, so they are told apart by position; number 2 belongs to 楼盘优惠.
  const none = (index: number) => page.getByRole('checkbox', { name: '暂无' }).nth(index);

  await told('请填写楼盘名称');
  await field('楼盘名称').fill('星湖公馆');
  await pick('装修标准', '精装');
  await pick('楼盘状态', '在售');
  await field('楼盘价格').fill('26000');
  await none(0).click();
  await none(1).click();
  await pick('物业类型', '别墅');
  await field('开发商').fill('星湖置业');
  await field('楼盘优惠').fill('九八折');
  await none(2).click();
  // `force` skips the wait for the field to become clickable. While 暂无 is ticked, a press on it
  // only brings the hint, and the text entered before returns when the tick is removed.
  await field('楼盘优惠').click({ force: true });
  await app.expectToast('取消选中暂无');
  await none(2).click();
  await expect(field('楼盘优惠')).toHaveValue('九八折');

  // 吴中区 calls for a trade area as well, whereas 相城区 hides that row, and the next complaint is then
  // about the address.
  await pick('行政区域', '吴中区');
  await told('请选择行政商圈');
  await pick('行政区域', '相城区');
  await expect(row(app, '行政商圈')).toBeHidden();
  // Moves the address out of view first, as otherwise the last check couldn't show that the form
  // scrolls to it.
  await field('物业公司').scrollIntoViewIfNeeded();
  await expect(field('楼盘地址')).not.toBeInViewport();
  await told('请填写楼盘地址');
  await expect(field('楼盘地址')).toBeInViewport();
});

test('rows are added up to their maximum, and deleted by icon or swipe', async ({ app, page }) => {
  await app.openGallery('formsRows');
  const numbers = page.getByRole('textbox', { name: '号码' });
  const add = page.getByRole('button', { name: '添加备用号码' });
  await add.click();
  await numbers.nth(1).fill('13900000003');
  await expect(add).toBeHidden();

  // Deletes the first row, not the last, to show that the other one keeps its own number.
  await page.getByRole('button', { name: '删除此行' }).first().click();
  await expect(numbers).toHaveCount(1);
  await expect(numbers).toHaveValue('13900000003');

  const place = await numbers.boundingBox();
  if (!place) throw new Error('no row');
  // Drags the row 120 pixels to the left, which uncovers its "删除" button.
  await app.drag([place.x + 100, place.y + 20], [place.x - 20, place.y + 20], 10);
  await app.button('删除').click();
  await expect(numbers).toHaveCount(0);
});

test('a form with input asks before it is left', async ({ app, page }) => {
  await app.openGallery('forms');
  await page.getByRole('textbox', { name: '跟进' }).fill('下周再约');
  await page.goBack();
  await expect(app.text('信息没有保存，确认退出吗？')).toBeVisible();
  await app.text('取消').click();
  await expect(page.getByRole('textbox', { name: '跟进' })).toHaveValue('下周再约');

  // Leaves by the page's own button this time, after the browser's back had asked the same
  // question.
  await app.text('返回').click();
  await app.text('确认').click();
  await expect(page.getByPlaceholder('请输入账号/手机号')).toBeVisible();
});
