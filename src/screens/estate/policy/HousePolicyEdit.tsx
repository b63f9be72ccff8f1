/*
 * Edits and publishes one of an estate's two policies, commission or incentive, with one form for
 * both. Either kind is brought into the same three text fields, whether it comes from the page's
 * params or from the backend. The values at opening are kept apart from the edited ones, and the
 * concurrent-edit hook gets them together with a way to load the current policy. Publishing goes
 * through that hook, and the policy it hands back is translated into the fields of the matching
 * request.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { CountedInput } from '@/component/zvComponent/forms/CountedInput';
import { DateCell } from '@/component/zvComponent/forms/DateCell';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { HousePolicyApi } from '@/data/estate/HousePolicyApi';
import { HouseDetailApi } from '@/data/house/HouseDetailApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/**
 * The common form of both policies. All fields are optional because the params and the backend may
 * leave them out.
 */
interface PolicyValues {
  content?: string | null;
  disclaimer?: string | null;
  effectiveDate?: string | null;
}

/**
 * Turns missing fields into empty texts and cuts the date to its day, so that the opened and the
 * loaded policy have the same form and null doesn't differ from an empty text.
 */
const valuesOf = ({ content, disclaimer, effectiveDate }: PolicyValues) => ({
  content: content ?? '',
  disclaimer: disclaimer ?? '',
  // Shortens "2026-05-01 00:00:00" to "2026-05-01".
  effectiveDate: effectiveDate?.slice(0, 10) ?? '',
});

/**
 * Fetches the whole estate and picks out the wanted policy. An incentive policy has no disclaimer,
 * so its field becomes an empty text.
 */
async function load(houseId: string, isCommissionPolicy: boolean) {
  const estate = await HouseDetailApi.houseDetail(houseId);
  // Taking the policies out of a missing estate would throw, so the empty answer is passed on as
  // it is.
  if (!estate) return estate;
  const { commissionPolicyInfo: commission, inspiritPolicyInfo: incentive } = estate;
  return isCommissionPolicy
    ? valuesOf({
        content: commission?.commissionPolicy,
        disclaimer: commission?.commissionPolicyDisclaimers,
        effectiveDate: commission?.commissionPolicyEffectiveTime,
      })
    : valuesOf({
        content: incentive?.incentivePolicy,
        effectiveDate: incentive?.incentivePolicyEffectiveTime,
      });
}

/** Publishes an estate's commission or incentive policy. */
export default function HousePolicyEdit() {
  const params = useParams('HousePolicyEdit');
  // Without the flag, the page edits the commission policy.
  const { newHouseId, isCommissionPolicy = true } = params;
  // Kept from the first render, so it still holds the starting values after the user has typed.
  const [opened] = useState(() => valuesOf(params));
  const [values, setValues] = useState(opened);
  const { content, disclaimer, effectiveDate } = values;
  // Makes a change handler for one field. It builds on the held values rather than those of the
  // render, so two changes in quick succession don't undo each other.
  const set = (key: keyof PolicyValues) => (text: string) => setValues((held) => ({ ...held, [key]: text }));
  // Used as the page's title, as the label of the text box and in the message for a missing text,
  // such as "请填写佣金政策".
  const title = isCommissionPolicy ? '佣金政策' : '激励政策';
  const titles = { content: title, disclaimer: '免责申明', effectiveDate: '生效日期' };
  // Compares field by field, so describe must find a title in titles for each key that valuesOf
  // returns.
  const edit = useConcurrentEdit({
    opened,
    // Must load the same kind of policy as the form shows, since the two kinds share their field
    // names here.
    load: () => load(newHouseId, isCommissionPolicy),
    describe: (key, policy) => ({ title: titles[key], text: policy[key] }),
  });

  // The text and the date are required for both kinds, while the disclaimer may stay empty. The
  // request is built from the policy that edit passes in, not from values, so a new field must be
  // added to valuesOf as well as to the request.
  const publish = () =>
    runAction({
      checks: [
        [!content, `请填写${title}`],
        [!effectiveDate, '请选择生效日期'],
      ],
      loading: '上传中...',
      request: edit(values, (policy) =>
        isCommissionPolicy
          ? HousePolicyApi.editCommissionPolicy({
              commissionPolicy: policy.content,
              commissionPolicyDisclaimers: policy.disclaimer,
              commissionPolicyEffectiveTime: policy.effectiveDate,
              newHouseId,
            })
          : HousePolicyApi.editIncentivePolicy({
              incentivePolicy: policy.content,
              incentivePolicyEffectiveTime: policy.effectiveDate,
              newHouseId,
            }),
      ),
      success: '编辑成功',
      failure: '编辑失败',
      next: NavigationService.goBack,
    });

  return (
    <View style={styles.page}>
      <PageHeader title={title} rightTitle="发布" rightTitleColor={THEME_COLOR} rightClick={publish} />
      <WatermarkView>
        <FormScroll>
          <Policy title={title} isRequired text={content} onChange={set('content')} limit={500} />
          {isCommissionPolicy && (
            <Policy title="免责申明" text={disclaimer} onChange={set('disclaimer')} limit={100} />
          )}
          <DateCell title="生效日期" isRequired value={effectiveDate} onChange={set('effectiveDate')} />
        </FormScroll>
      </WatermarkView>
    </View>
  );
}

/**
 * The limit also sets the height of the box: above 100 characters it becomes tall, so the policy
 * with 500 does and the disclaimer with 100 doesn't.
 */
interface PolicyProps {
  title: string;
  isRequired?: boolean;
  text: string;
  onChange: (text: string) => void;
  limit: number;
}

/**
 * A titled text box with a counter. The title is also the input's accessibility label, and the
 * asterisk of a required field is only a mark; the check itself happens on publishing.
 */
const Policy = ({ title, isRequired, text, onChange, limit }: PolicyProps) => (
  <View style={styles.policy}>
    <Text style={styles.title} role="heading">
      {title}
      {isRequired && <Text style={styles.mark}> *</Text>}
    </Text>
    <CountedInput
      aria-label={title}
      style={limit > 100 && styles.long}
      value={text}
      onChange={onChange}
      limit={limit}
      maxLength={limit}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  policy: {
    marginBottom: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  title: {
    lineHeight: scaleSize(96),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  mark: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR, fontWeight: 'normal' },
  long: { height: scaleSize(400) },
});
