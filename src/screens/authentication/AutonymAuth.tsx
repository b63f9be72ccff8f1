/*
 * Collects a name, an identity number and photos of both card sides, and submits them for
 * certification. The stored record, or the route's `personDetail` if there is none, fills a form
 * that is mounted once that data is there. From then on three states move separately: `form` holds
 * the input, `status` decides which view and which request apply, and `record` supplies the id for
 * a resubmission and the store flag. A submission runs from `submit` through `send` to `next`,
 * which sets `status` and so leads to `Certified` or back to the form with a refusal notice.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { LoadingFailed } from '@/component/LoadingFailed';
import { Notice } from '@/component/Notice';
import { SubmitBar } from '@/component/SubmitBar';
import { InputCell } from '@/component/zvComponent/forms/InputCell';
import { useUploads } from '@/component/zvComponent/forms/useUploads';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import {
  coverPage,
  faultOf,
  ImagePickerSheet,
  uploadPhoto,
} from '@/component/zvComponent/photos/ImagePickerSheet';
import { AppStorage } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { useParams } from '@/core/hooks';
import { requestFor } from '@/core/httpRequest';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { withOutcomeCheck } from '@/core/submissions';
import type { PersonDetail } from '@/core/types';
import { useRecord } from '@/core/useRecord';
import { CertificationApi, PERSON_CERTIFIED, PERSON_REFUSED } from '@/data/login/CertificationApi';
import { type Photo, pickPhotos } from '@/platform/album';
import { pause } from '@/utils/pause';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Certified } from './Certified';
import { IdentityCard, type Side } from './IdentityCard';
import { RefusedNotice } from './RefusedNotice';
import { withPhotoAccess } from './withPhotoAccess';

/**
 * A missing value is kept as an empty string, not as `undefined`, because the submit button calls
 * `trim` on each field.
 */
type Form = Record<'userName' | 'identityNum' | 'identityFront' | 'identityBack', string>;

/**
 * Links a card side to its form field: a finished upload for `up` writes its path to
 * `identityFront`. `as const` keeps the names literal, so that they can index `Form`.
 */
const fieldOf = { up: 'identityFront', down: 'identityBack' } as const;

/** Certifies the user's identity. */
export default function AutonymAuth() {
  const { personDetail } = useParams('AutonymAuth');
  const userId = AppStorage.get('userId');
  const person = useRecord({
    id: 'own',
    once: true,
    request: async () => {
      const found = await CertificationApi.certifiedPersonDetail({ userId });
      // `null` means that the user has no certification record yet.
      return found === null ? personDetail : found;
    },
  });
  // `Certification` copies the record into its state on mount, so it must not be rendered before
  // there is one.
  if (person.record) return <Certification userId={userId} found={person.record} />;
  return (
    <View style={styles.page}>
      <PageHeader title="实名认证" />
      {person.hasFailed ? (
        <LoadingFailed onRetry={person.reload} />
      ) : (
        <SkeletonLoader _Type="message" messageNum={4} />
      )}
    </View>
  );
}

function Certification({ userId, found }: { userId: string | null; found: PersonDetail }) {
  const [record, setRecord] = useState(found);
  // A missing status counts as 1 here and in the outcome check of `submit`, so change both
  // together.
  const [status, setStatus] = useState(found.status ?? 1);
  const [form, setForm] = useState<Form>({
    userName: found.userName ?? '',
    identityNum: found.identityNum ?? '',
    identityFront: found.identityFront ?? '',
    identityBack: found.identityBack ?? '',
  });
  // The form can only be submitted after a change.
  const [isChanged, setChanged] = useState(false);
  const isRefused = status === PERSON_REFUSED;

  // Merges into the current form, not into the one of the last render. A name typed while a photo
  // uploads therefore survives when the upload adds its path.
  const change = (values: Partial<Form>) => {
    setForm((current) => ({ ...current, ...values }));
    setChanged(true);
  };

  /** Loads the stored certification. The form keeps what the user entered. */
  const loadRecord = async () => {
    const newest = await CertificationApi.certifiedPersonDetail({ userId });
    // An empty answer leaves the last known record in place, but is still returned, so that
    // callers can tell.
    if (newest) setRecord(newest);
    return newest;
  };

  // One upload state per side, so that both photos can be on their way at once, each with its own
  // percentage and stop button.
  const sides = { up: useUploads(), down: useUploads() };
  const upload = async (side: Side, photo: Photo) => {
    const outcomes = await sides[side].upload([photo], uploadPhoto);
    const [outcome] = outcomes;
    // The path changes only after a successful upload, so the previous photo stays in the form if
    // this one fails or yields no value.
    if (outcome?.status === 'fulfilled' && outcome.value) change({ [fieldOf[side]]: outcome.value.path });
    const fault = faultOf(outcomes);
    if (fault) Toast.show(fault);
  };

  // A first submission creates the certification; one after a refusal updates the refused record,
  // for which it needs that record's `id`. If the reload finds nothing, the `id` of the record at
  // hand is used.
  const send = async () => {
    const person = { userId, ...form, userName: form.userName.trim() };
    if (!isRefused) return CertificationApi.certifiedPerson(person);
    // After a refusal, the record may still be loading.
    const { id } = record.status === PERSON_REFUSED ? record : ((await loadRecord()) ?? record);
    return CertificationApi.certifiedPersonUpdate({ ...person, id });
  };

  const submit = () =>
    runAction({
      question: '确认信息无误提交',
      confirmText: '确认',
      loading: '认证中...',
      request: async () => {
        // The second function reads the outcome from the stored record, and gives `undefined` if
        // the record doesn't settle it. For example, a stored refusal settles a first submission,
        // but not a resubmission.
        const answer = await withOutcomeCheck(send(), async () => {
          const { status = 1 } = (await loadRecord()) ?? {};
          // The record may still show the refusal from before this submission.
          return status === PERSON_CERTIFIED || (status === PERSON_REFUSED && !isRefused)
            ? { status }
            : undefined;
        });
        // Without an answer, the stored record takes its place; its `status` then drives
        // `onSuccess` and `next` in the same way.
        if (answer === null) return loadRecord();
        // The new record says whether the user must certify a store, too. A slow one isn't waited for.
        if (answer?.status === PERSON_CERTIFIED)
          await Promise.race([loadRecord().catch(() => undefined), pause(2000)]);
        return answer;
      },
      // `LoadingApp` listens for this event and reloads its own copy of the record.
      onSuccess: (answer) => {
        if (answer?.status === PERSON_CERTIFIED) emit('refreshAuthDetail');
      },
      staysOnPage: true,
      // An answer without a status leaves the view as it is. Setting `PERSON_REFUSED` keeps the
      // form and its input, marks the cards for a new upload and makes the next `send` an update.
      next: (answer) => {
        setStatus(answer?.status ?? status);
        if (answer?.status !== PERSON_REFUSED) return;
        Toast.fail('认证失败');
        // Fetches the refused record ahead of the next `send`. After an earlier refusal `send` has
        // already looked for it, so it isn't loaded again. A failure is ignored here because
        // `send` loads the record itself if need be.
        if (!isRefused) requestFor('background', loadRecord).catch(() => undefined);
      },
    });

  if (status === PERSON_CERTIFIED) return <Certified mustBindStore={!!record.toBindStore} />;
  const card = (side: Side) => (
    <IdentityCard
      side={side}
      path={form[fieldOf[side]]}
      isRefused={isRefused}
      upload={sides[side].uploads[0]}
      onPress={() => choosePhoto(side, (photo) => upload(side, photo))}
    />
  );
  // The button needs a change and four non-blank fields, so a refused form that was merely
  // reopened can't be sent again as it is.
  return (
    <View style={styles.page}>
      <PageHeader title="实名认证" />
      <FormScroll
        bar={
          <SubmitBar
            text="提交审核"
            disabled={!isChanged || Object.values(form).some((value) => !value.trim())}
            onPress={submit}
          />
        }
      >
        <Notice text="请准确填写个人的身份证件信息，身份证件信息认证后将不可随意更改！" />
        <Text style={styles.caption}>基本信息</Text>
        <InputCell
          title="姓名"
          isRequired
          placeholder="请输入真实姓名"
          maxLength={10}
          value={form.userName}
          onChange={(userName) => change({ userName })}
        />
        <InputCell
          title="身份证"
          isRequired
          placeholder="请输入身份证号"
          reads="code"
          maxLength={18}
          value={form.identityNum}
          onChange={(identityNum) => change({ identityNum })}
        />
        <Text style={styles.caption}>上传身份证</Text>
        <View style={styles.cards}>
          <Text style={styles.note}>请务必上传真实有效的身份证件照</Text>
          <View style={styles.sides}>
            {card('up')}
            {card('down')}
          </View>
        </View>
        {isRefused && <RefusedNotice />}
      </FormScroll>
    </View>
  );
}

/** Lets the user take or pick a photo of one side of the identity card. */
const choosePhoto = (side: Side, onPhoto: (photo: Photo) => void) =>
  withPhotoAccess('useCamera', () =>
    ImagePickerSheet.show({
      modalBtnArr: [
        {
          text: '相机',
          onPress: () =>
            NavigationService.goPage(
              { direction: side, callBack: ({ data }) => onPhoto({ uri: data, size: 0 }) },
              'TakePhoto',
            ),
        },
        {
          text: '相册',
          // A cancelled or failed pick ends without a photo and leaves the sheet open for another
          // choice. The sheet is hidden before the upload starts, so that the card's progress can
          // be seen.
          onPress: async () => {
            const [photo] = await pickPhotos({ limit: 1, cover: coverPage }).catch(() => []);
            if (!photo) return;
            ImagePickerSheet.hide();
            onPhoto(photo);
          },
        },
      ],
    }),
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  caption: {
    paddingVertical: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  cards: { padding: scaleSize(24), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  sides: { flexDirection: 'row', gap: scaleSize(24), marginTop: scaleSize(24) },
});
