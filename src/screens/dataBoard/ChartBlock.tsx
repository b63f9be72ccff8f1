/*
 * Draws one chart of the data board under its title. ChartBlock chooses between retry line,
 * content and loading indicator from load and the stored answer. HeadEnd adds a badge or a
 * full-screen button to the title row, and Content picks the drawing component, or the empty
 * picture, by paraKey. Charts without a case of their own are drawn as a series, with a height
 * looked up by title.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { NavigationService } from '@/core/NavigationService';
import type { DataBoardSetting } from '@/data/dataBoard/charts';
import type { AnswerKey, DataBoardAnswers } from '@/data/dataBoard/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { EmptyChart } from './EmptyChart';
import { Indicators } from './Indicators';
import { Ranking } from './Ranking';
import { Conversion, SeriesView } from './SeriesView';
import { ChannelShares, PlatformShares } from './Shares';
import { StoreActivationBarChart } from './StoreActivationBarChart';
import { seriesChartOf } from './seriesCharts';

interface ContentProps {
  chart: DataBoardSetting;
  /** Keeps the old responses while new ones load. */
  answers: Partial<DataBoardAnswers>;
  /** Called while the chart is dragged. */
  onZoom?: () => void;
}

interface ChartBlockProps extends ContentProps {
  /**
   * Undefined means neither loading nor failed; only then is HeadEnd drawn beside the title.
   */
  load: 'loading' | 'failed' | undefined;
  onRetry: () => void;
}

/**
 * In design units, scaled only where they are used. Series charts are not looked up here, since
 * heightOf asks seriesChartOf for theirs; any other key missing here gets 308.
 */
const heights: Partial<Record<AnswerKey, number>> = {
  indicatorsInfo: 478,
  channelInfo: 450,
  platFormInfo: 500,
  topInfo: 908,
};

/** The chart's usual height in design units, kept free until its response arrives. */
const heightOf = (chart: DataBoardSetting) =>
  'isSeries' in chart ? seriesChartOf(chart.title).height : (heights[chart.paraKey] ?? 308);

export function ChartBlock({ chart, answers, load, onRetry, onZoom }: ChartBlockProps) {
  // A failure takes precedence over an old answer, so outdated figures do not pass for current
  // ones. While loading, an old answer stays visible, and without one the indicator shows. The
  // minimum height applies as long as there is no answer, which limits how far the blocks below
  // move when it arrives.
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text style={styles.title} role="heading">
          {chart.title}
        </Text>
        {!load && <HeadEnd chart={chart} answers={answers} />}
      </View>
      <View style={!answers[chart.paraKey] && [styles.place, { minHeight: scaleSize(heightOf(chart)) }]}>
        {load === 'failed' ? (
          <RetryLine onRetry={onRetry} />
        ) : answers[chart.paraKey] ? (
          // Dims the old figures while new ones load.
          <View style={load && styles.old} aria-busy={!!load}>
            <Content chart={chart} answers={answers} onZoom={onZoom} />
          </View>
        ) : (
          <ActivityIndicator color={THEME_COLOR} accessibilityLabel="加载中" />
        )}
      </View>
    </View>
  );
}

function HeadEnd({ chart, answers }: ContentProps) {
  switch (chart.paraKey) {
    case 'storeInfo':
      return <Text style={styles.badge}>{`激活门店：${answers.storeInfo?.totalStoreNumber ?? 0}家`}</Text>;
    case 'regionLocalDealInfo':
    case 'conversionInfo':
    case 'regionDealInfo': {
      // Without an answer this is undefined and no button is drawn. Otherwise the data travels in
      // the route parameters, so the full-screen page can draw it without a request.
      const chartInfo = answers[chart.paraKey];
      return (
        chartInfo && (
          <PressableIcon
            icon={AppImages.dataBoardFullScreen}
            label={`${chart.title}，全屏`}
            size={scaleSize(48)}
            onPress={() =>
              NavigationService.goPage({ title: chart.title, chartInfo }, 'DataBoardOrientation')
            }
          />
        )
      );
    }
    default:
      return null;
  }
}

/**
 * Rendered only once the chart's answer exists, so the cases are left to check whether it holds
 * anything to draw.
 */
function Content({ chart, answers, onZoom }: ContentProps) {
  switch (chart.paraKey) {
    case 'indicatorsInfo':
      return <Indicators info={answers.indicatorsInfo ?? {}} />;
    case 'topInfo':
      return answers.topInfo?.length ? <Ranking info={answers.topInfo} /> : <EmptyChart />;
    // Number maps '0' to 0 and undefined to NaN, both falsy. So '0' with undefined shows the empty
    // picture, while '0' with 5 draws the shares.
    case 'channelInfo': {
      const { localCompany, otherCompany } = answers.channelInfo ?? {};
      // Without any deals, there are no shares to draw.
      return Number(localCompany) || Number(otherCompany) ? (
        <ChannelShares info={{ localCompany, otherCompany }} />
      ) : (
        <EmptyChart />
      );
    }
    case 'platFormInfo':
      return answers.platFormInfo?.length ? <PlatformShares info={answers.platFormInfo} /> : <EmptyChart />;
    case 'storeInfo': {
      const rows = answers.storeInfo?.activationDetailDTOS;
      return rows?.length ? <StoreActivationBarChart chartInfo={rows} /> : <EmptyChart />;
    }
    default: {
      // Conversion stands outside the test below, so it gets the info even when there are no
      // coordinates to plot.
      const info = answers[chart.paraKey] ?? {};
      return (
        <>
          <Conversion info={info} />
          {info.coordinates?.length ? (
            <SeriesView
              title={chart.title}
              info={info}
              onZoom={onZoom}
              style={{ height: scaleSize(seriesChartOf(chart.title).height) }}
            />
          ) : (
            <EmptyChart />
          )}
        </>
      );
    }
  }
}

/**
 * title may shrink, so a long one leaves room for the badge or button. On iOS the badge needs
 * overflow hidden for its rounded corners to clip the background of the Text.
 */
const styles = StyleSheet.create({
  block: {
    marginBottom: scaleSize(16),
    paddingBottom: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  head: {
    height: scaleSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
  },
  title: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  badge: {
    paddingHorizontal: scaleSize(16),
    paddingVertical: scaleSize(8),
    borderRadius: scaleSize(8),
    overflow: 'hidden',
    backgroundColor: '#ECFFF8',
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.TEXT_VVII_COLOR,
  },
  /** Centres the loading indicator and the retry line. */
  place: { justifyContent: 'center' },
  old: { opacity: 0.35 },
});
