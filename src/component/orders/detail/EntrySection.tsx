import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Section } from '@/component/records/Section';
import { scaleSize } from '@/utils/ScreenUtil';

interface EntrySectionProps {
  title: string;
  /** A framed entry for each revisit or subscription. */
  children: ReactNode[];
}

export const EntrySection = ({ title, children }: EntrySectionProps) =>
  children.length > 0 && (
    <Section title={`${title}(${children.length})`}>
      <View style={styles.entries}>{children}</View>
    </Section>
  );

const styles = StyleSheet.create({ entries: { gap: scaleSize(16), padding: scaleSize(24) } });
