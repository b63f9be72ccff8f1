import { Text } from 'react-native';
import { TEXT_COLOR } from '@/utils/ThemeTokens';

/** The text of an `EmptyState` for a search without results. */
export const NothingFound = ({ of: keyword }: { of: string }) => (
  <Text>
    抱歉，没有找到“<Text style={{ color: TEXT_COLOR.TEXT_BLUE_VIII_COLOR }}>{keyword}</Text>”相关信息
  </Text>
);
