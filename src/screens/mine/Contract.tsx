/*
 * Renders the user agreement from the structured text in `agreement`: an opening paragraph, then
 * titled sections with numbered clauses and optional numbered items. It holds no state; whether
 * the support button appears depends on the stored token at render time.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CustomerServiceButton } from '@/component/zvComponent/CustomerServiceButton';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { AppStorage } from '@/core/AppStorage';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { agreement } from './agreement';

/**
 * Indexed by section position, so position 0 gives "一" and position 9 gives "十". It must have at
 * least as many characters as the agreement has sections, since an index past the end would print
 * "undefined".
 */
const NUMERALS = '一二三四五六七八九十';

/** The user agreement, with a support button for signed-out users. */
export default function Contract() {
  // Numbering comes from array positions, so reordering the agreement renumbers it: the first
  // section starts with "一、", its first clause with "1、" and that clause's first item with "(1)".
  // Titles, clause texts and item texts double as React keys and must therefore differ among
  // siblings.
  return (
    <View style={styles.page}>
      <PageHeader title="用户协议" />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text style={styles.text}>{`${' '.repeat(8)}${agreement.opening}`}</Text>
        {agreement.sections.map(({ title, clauses }, section) => (
          <View key={title}>
            <Text style={styles.title} role="heading">{`${NUMERALS[section]}、${title}`}</Text>
            {clauses.map(({ text, items }, clause) => (
              <View key={text}>
                <Text style={styles.text}>{`${clause + 1}、${text}`}</Text>
                {items?.map((item, position) => (
                  <Text key={item} style={[styles.text, styles.item]}>{`(${position + 1}) ${item}`}</Text>
                ))}
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      {!AppStorage.get('userToken') && <CustomerServiceButton />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { padding: scaleSize(24), paddingBottom: windowInsets.bottom + scaleSize(64) },
  title: {
    marginTop: scaleSize(32),
    marginBottom: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  text: {
    marginVertical: scaleSize(6),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(48),
    color: '#666666',
  },
  item: { paddingLeft: scaleSize(32) },
});
