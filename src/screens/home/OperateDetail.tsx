/*
 * Shows one promoted topic: a picture that may link to a web page, a description and a paged list
 * of its estates. The topic itself arrives in the navigation parameters, and just the estates are
 * requested, by the topic's id. If the server answers that the topic is gone, the page shows the
 * failure for a moment, then goes back and makes the home page reload, so that the topic doesn't
 * stay on offer there.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { renderHouse } from '@/component/house/NewHouseCell';
import { AppImages } from '@/component/zvComponent/images';
import { StickyBarList } from '@/component/zvComponent/lists/StickyBarList';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { config } from '@/core/config';
import { emit } from '@/core/events';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { ApiError } from '@/core/requestErrors';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { HomeApi, type OperatePosition } from '@/data/home/HomeApi';
import { Image } from '@/platform/Image';
import { abbreviateText } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * The one error code that makes the page close itself. Other failures leave it open.
 */
const POSITION_GONE = -20001;
/**
 * The delay between the failure and leaving, so that the page doesn't vanish before the user sees
 * why.
 */
const TIME_TO_READ_MS = 1000;

/** A promoted topic of the home page, with its estates. */
export default function OperateDetail() {
  // The cast tells the compiler what the parameter holds; nothing checks it at run time, so
  // whoever opens the page must pass a whole topic.
  const position = useParams('OperateDetail').operateList as OperatePosition;
  usePageViewWhileMounted({ pageName: 'OperateDetail', pageUrl: './home/operateDetail' });
  const navigation = useNavigation();

  /** Leaves a topic that was taken down, and reloads the home page. */
  const leave = () => {
    // The user may have opened another page.
    if (!navigation.isFocused()) return;
    // The event reaches the home page through its `refreshHomePages` handler, which reloads
    // promotions, figures and homes.
    NavigationService.goBack();
    emit('refreshHomePages');
  };
  // `reload` serves pulling down and `load` fetches more rows, which is also how the list retries.
  // Changes to estates or orders reload it too.
  const { rows, refreshState, reload, load } = usePagedList({
    reloadOn: ['estates', 'orders'],
    query: { locationLocationId: position.id },
    // Watches for the missing topic on every request, so a topic taken down while the user scrolls
    // is noticed as well.
    request: (params) =>
      HomeApi.getOperateHouseList(params).catch((failure: unknown) => {
        // `leave` checks the focus when the timer fires, not now, as the user can move on within
        // that second.
        if (failure instanceof ApiError && failure.code === POSITION_GONE) setTimeout(leave, TIME_TO_READ_MS);
        // Thrown again so that the list learns of the failure. Swallowing it here would look like
        // a successful answer without a page.
        throw failure;
      }),
    // Identifies a row by its estate.
    keyOf: ({ houseId }) => houseId,
  });
  return (
    <WatermarkView style={styles.page}>
      <PageHeader
        midView={
          <Text style={styles.title} numberOfLines={1} role="heading">
            {abbreviateText(position.locationTitle, 10)}
          </Text>
        }
      />
      <StickyBarList
        data={rows}
        refreshState={refreshState}
        renderItem={renderHouse}
        header={<Header {...position} />}
        onRefresh={reload}
        onLoadMore={load}
      />
    </WatermarkView>
  );
}

/**
 * Without a web address the picture can't be pressed. The second check inside `onPress` narrows
 * the type for `goPage`.
 */
function Header({ locationDetailImageUrl, locationDetailUrl, locationDes }: OperatePosition) {
  // Joins the lines into one paragraph: 'a\r\nb' becomes 'ab'. A missing text stays undefined, and
  // one of nothing but line breaks becomes empty; both hide the card. The two em spaces put before
  // the text indent its first line, clear of the quotes picture in that corner.
  const description = locationDes?.replace(/\r?\n/g, '');
  return (
    <View>
      <Touchable
        disabled={!locationDetailUrl}
        accessibilityRole="link"
        accessibilityLabel="活动详情"
        onPress={() =>
          locationDetailUrl && NavigationService.goPage({ url: locationDetailUrl }, 'OperateWebViewh5')
        }
      >
        <FallbackImage
          url={locationDetailImageUrl && locationDetailImageUrl + config.IMAGE_LARGE}
          imageSource={AppImages.homeOperateDetailDefault}
          imageStyle={styles.picture}
          resizeMode="fill"
        />
      </Touchable>
      {!!description && (
        <View style={styles.card}>
          <Image source={AppImages.operateQuotes} style={styles.quotes} />
          <Text style={styles.description}>{`\u2003\u2003${description}`}</Text>
          <Image source={AppImages.handImage} style={styles.hand} />
        </View>
      )}
      <View style={styles.heading}>
        <Image source={AppImages.leftDotImage} style={styles.dots} />
        <Text style={styles.headingText}>推荐房源</Text>
        <Image source={AppImages.rightDotImage} style={styles.dots} />
      </View>
    </View>
  );
}

/**
 * The picture is twice as wide as it is high. The card's negative margin pulls it 56 up over the
 * picture's lower edge, and the hand hangs 24 below the card's own edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  title: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: '500', color: TEXT_COLOR.TEXT_VVI_COLOR },
  picture: { aspectRatio: 2 },
  card: {
    marginTop: -scaleSize(56),
    marginHorizontal: scaleSize(24),
    paddingVertical: scaleSize(40),
    paddingHorizontal: scaleSize(32),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    boxShadow: '0 4px 16px rgba(0,0,0,0.08)',
  },
  quotes: {
    position: 'absolute',
    top: scaleSize(24),
    left: scaleSize(28),
    width: scaleSize(48),
    height: scaleSize(40),
  },
  description: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(48),
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  hand: {
    position: 'absolute',
    right: scaleSize(8),
    bottom: -scaleSize(24),
    width: scaleSize(72),
    height: scaleSize(72),
  },
  heading: {
    height: scaleSize(112),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(16),
  },
  dots: { width: scaleSize(40), height: scaleSize(24) },
  headingText: {
    fontSize: TEXT_FONTSIZE.TEXT_17_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
