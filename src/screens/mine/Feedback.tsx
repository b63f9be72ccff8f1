/*
 * Collects feedback made of problem types, a description and optional pictures, and sends it with
 * the user's role. The form appears once the problem types have loaded; until then a skeleton or a
 * retry view takes its place. All input lives in this component's state, which feeds the save
 * request and the guard that watches for unsaved input on leaving.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { useLeaveGuard } from '@/component/LeaveGuard';
import { LoadingFailed } from '@/component/LoadingFailed';
import { SubmitBar } from '@/component/SubmitBar';
import { CountedInput } from '@/component/zvComponent/forms/CountedInput';
import { FormRow } from '@/component/zvComponent/forms/FormRow';
import { AppImages } from '@/component/zvComponent/images';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { ImageUploadGrid } from '@/component/zvComponent/photos/ImageUploadGrid';
import { CheckBox } from '@/component/zvComponent/pickers/CheckBox';
import { AppStorage } from '@/core/AppStorage';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { useRecord } from '@/core/useRecord';
import { MineApi } from '@/data/mine/MineApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { THEME_COLOR } from '@/utils/ThemeTokens';

/**
 * Limit handed to the description input, which counts against it. `save` does not check the length
 * again.
 */
const MAX_LENGTH = 200;
/**
 * Upper limit for the picture grid. There is no lower one, as feedback may be sent without
 * pictures.
 */
const MAX_PICTURES = 10;

export default function Feedback() {
  // The page can be opened without parameters, hence the optional access and the empty fallback.
  const roleName = useParams('Feedback')?.roleName ?? '';
  // The list depends on nothing the user can change, so a constant id is enough.
  const types = useRecord({ id: 'types', once: true, request: MineApi.getFeedbackType });
  // Holds the ids of the chosen types, not their labels, because `CheckBox` is told below to take
  // its values from `id`.
  const [problemTypes, setProblemTypes] = useState<string[]>([]);
  const [content, setContent] = useState('');
  const [pictures, setPictures] = useState<string[]>([]);
  // Any one kind of input makes the form worth guarding, even a single picture without text. A new
  // field must be added to this condition, or its content could be lost without a question.
  const { backClick, leaveDialog } = useLeaveGuard(
    problemTypes.length > 0 || content !== '' || pictures.length > 0,
  );
  usePageViewWhileMounted({ pageName: 'Feedback', pageUrl: './mine/feedback' });

  // The two checks match the `isIncomplete` condition of the submit bar, one message for each
  // missing part. Change them together, or the bar's look and the checks will disagree.
  const save = () =>
    runAction({
      checks: [
        [problemTypes.length === 0, '还未选择问题类型'],
        [!content, '问题描述为空，请填写'],
      ],
      // Builds the body when the request runs, so the role code is the one stored at that moment,
      // while the role name is the one the page was opened with.
      request: () =>
        MineApi.getFeedbackSave({
          typeList: problemTypes,
          description: content,
          pictureList: pictures,
          roleCode: AppStorage.get('role') ?? '',
          roleName,
        }),
      success: '保存成功',
      next: NavigationService.goBack,
    });

  return (
    <View style={styles.page}>
      <PageHeader title="意见反馈" backClick={backClick} />
      {types.record ? (
        <FormScroll
          style={styles.page}
          bar={<SubmitBar text="保存" isIncomplete={problemTypes.length === 0 || !content} onPress={save} />}
        >
          <FormRow title="问题类型" isRequired style={styles.row} />
          <CheckBox
            multiple
            listData={types.record}
            fieldNames={{ text: 'type', valueName: 'id' }}
            value={problemTypes}
            handleChange={(chosen) => setProblemTypes(chosen as string[])}
            listStyle={styles.types}
          />
          <FormRow title="问题描述" isRequired isTwoLine style={styles.row}>
            <CountedInput
              aria-label="问题描述"
              placeholder="输入问题描述"
              maxLength={MAX_LENGTH}
              countColor={THEME_COLOR}
              value={content}
              onChange={setContent}
            />
          </FormRow>
          <ImageUploadGrid
            imageArray={pictures}
            limitNum={MAX_PICTURES}
            uploadCenterImage={AppImages.problemAddImg}
            updateCallBack={setPictures}
            containerStyle={styles.pictures}
          />
        </FormScroll>
      ) : types.hasFailed ? (
        <LoadingFailed onRetry={types.reload} />
      ) : (
        <SkeletonLoader _Type="message" />
      )}
      {leaveDialog}
    </View>
  );
}

/**
 * The negative top margin of `types` pulls the check boxes up towards their title row, and the
 * removed bottom border keeps a title and its input together as one block.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  row: { borderBottomWidth: 0 },
  types: { marginTop: -scaleSize(16) },
  pictures: { paddingHorizontal: scaleSize(24) },
});
