/*
 * Loads one message by the id from the route and shows its title, time and text, with a card for
 * birthday greetings. The request goes through load, which also handles a refusal by the backend,
 * and RecordPage renders the result. A usable link makes the whole text tappable and passes the
 * path to openLink.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { HighlightedText } from '@/component/HighlightedText';
import { RecordPage } from '@/component/records/RecordPage';
import { AppImages } from '@/component/zvComponent/images';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { config } from '@/core/config';
import { recordKinds } from '@/core/events';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { ifStillOnPage } from '@/core/openPages';
import { reloadedAfterChange } from '@/core/reloads';
import { ApiError } from '@/core/requestErrors';
import { notifyRecordsChanged } from '@/core/submissions';
import { useRecord } from '@/core/useRecord';
import { MessageApi } from '@/data/message/MessageApi';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { openLink } from './openLink';

/**
 * Values of messageNumber that get the birthday card.
 */
const BIRTHDAY_GREETINGS = [146, 147];

/** Loads a message. If the backend refuses, as for a finished task, reloads all lists and closes the page. */
async function load(id: string) {
  // Made before the first await, so the check belongs to the page that started the load. A user
  // who has moved on in the meantime shouldn't have another page closed.
  const leave = ifStillOnPage(NavigationService.goBack);
  try {
    // The await matters: returning the bare promise would let a rejection bypass the catch below.
    return await MessageApi.getMessageDetail({ id });
  } catch (failure) {
    // Other errors, such as a lost connection, skip this block and leave the page open.
    if (failure instanceof ApiError) {
      // Order matters: announce the change, wait for the reloads, then leave, so the user returns
      // to lists that are up to date.
      notifyRecordsChanged(...recordKinds);
      await reloadedAfterChange();
      leave();
    }
    // Thrown again in both cases, so that useRecord learns of the failure instead of receiving
    // undefined as a message.
    throw failure;
  }
}

/** A message. If it has a link, a tap on its text opens an order or the list of awards. */
export default function MessageDetail() {
  // This title comes from the list that opened the page and stands beside the time; the message's
  // own title is the heading.
  const { title, id } = useParams('MessageDetail');
  const result = useRecord({ id, request: load, once: true });
  return (
    <RecordPage title="" result={result} skeleton="messageList">
      {({ canJump, path, params, ...message }) => {
        // canJump alone isn't enough: with an empty path there is no target, so link is undefined
        // and the text is neither tappable nor announced as a link.
        const link = canJump && (path?.para || path?.list) ? path : undefined;
        return (
          <ScrollView contentContainerStyle={styles.content}>
            <Text style={styles.title} numberOfLines={2}>
              {message.title}
            </Text>
            <Text style={styles.facts}>
              {title}　{message.createTime}
            </Text>
            {BIRTHDAY_GREETINGS.includes(Number(message.messageNumber)) && (
              <BirthdayCard photo={message.userPhotoUrl} />
            )}
            <Text
              style={styles.text}
              accessibilityRole={link ? 'link' : undefined}
              onPress={link ? () => openLink(link) : undefined}
            >
              <HighlightedText text={message.content} keyword={String(params?.reportNum ?? '')} look="link" />
            </Text>
          </ScrollView>
        );
      }}
    </RecordPage>
  );
}

/**
 * The size suffix is added to a real address only. Without the check, a null photo would turn into
 * a text starting with "null".
 */
const BirthdayCard = ({ photo }: { photo?: string | null }) => (
  <View style={styles.birthday}>
    <Image source={AppImages.birthdaryBg} style={styles.greeting} />
    <FallbackImage
      url={photo && photo + config.IMAGE_SMALL}
      imageSource={AppImages.defaultAvatar}
      imageStyle={styles.photo}
    />
    <Image source={AppImages.birthdayCrownIcon} style={styles.crown} />
  </View>
);

/**
 * Half of this is the corner radius, which makes the square photo a circle.
 */
const PHOTO = scaleSize(160);

/**
 * Photo and crown are absolute without insets, so the container's centring places them over the
 * greeting. The crown's margins push it up and to the right.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: scaleSize(32) },
  title: {
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_20_SIZE,
    fontWeight: '600',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  facts: {
    margin: scaleSize(24),
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  birthday: { alignItems: 'center', justifyContent: 'center', marginBottom: scaleSize(32) },
  greeting: { width: '100%', aspectRatio: 750 / 420 },
  photo: { position: 'absolute', width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  crown: {
    position: 'absolute',
    width: scaleSize(64),
    height: scaleSize(64),
    marginLeft: scaleSize(110),
    marginBottom: scaleSize(140),
  },
  text: {
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    lineHeight: scaleSize(48),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
