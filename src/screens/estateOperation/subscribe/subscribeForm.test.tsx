/*
 * Follows one filled subscription from the auditor's schema through the test backend to the detail
 * component, to prove that no key of `subscribeKeys` gets lost on the way. Each check collects the
 * failing keys and expects an empty list, so a failure names the fields concerned.
 */
import { render, screen } from '@testing-library/react-native';
import { SubscribeInfo } from '@/component/orders/detail/SubscribeInfo';
import { subscribeKeys } from '@/data/estateOperation/subscribeKeys';
import type { SubscribeDetail } from '@/data/estateOperation/types';
import { testBackend } from '../../../../backend/testBackend';
import { auditSchema, subscribeRequest } from './subscribeForm';

/** Neither the auditor's form nor the subscription's page shows this field. It is sent back as loaded. */
const HIDDEN = 'commissionAgreement';
const shownKeys = subscribeKeys.filter((key) => key !== HIDDEN);

test("each field of a subscription is in the auditor's form, kept by the backend and shown on its page", async () => {
  const inForm = auditSchema.flatMap(({ fields }) => fields.map(({ key }) => key as string));
  expect(shownKeys.filter((key) => !inForm.includes(key))).toEqual([]);

  const { records, as } = testBackend();
  const auditor = as('auditor');
  const pending = records.subscriptions.find(({ status }) => status === 'pending');
  const photos = ['1.jpg'];
  // Each key gets its own number, "701" for the first and "702" for the second, so a swapped field
  // is noticed. `subscribeTime` must come after the spread to replace its number with a time.
  const form = {
    ...Object.fromEntries(subscribeKeys.map((key, index) => [key, String(701 + index)])),
    subscribeTime: '2026-05-01 10:00:00',
  } as Record<(typeof subscribeKeys)[number], string>;
  const papers = { subscribeArray: photos, customIdArray: photos, paymentVoucherArray: photos };
  auditor(
    'POST /subscribe/checkSuccess',
    subscribeRequest({ ...form, ...papers }, pending?.takeLook.id ?? '', pending?.id),
  );
  const kept = auditor<SubscribeDetail>('GET /subscribe/detail/v2', { id: pending?.id });
  // Compares as text, so a number 705 from the backend equals the form's "705".
  expect(subscribeKeys.filter((key) => String(kept[key]) !== form[key])).toEqual([]);

  await render(<SubscribeInfo subscription={kept} hasReportInfo />);
  expect(shownKeys.filter((key) => !screen.queryByText(new RegExp(form[key])))).toEqual([]);
});
