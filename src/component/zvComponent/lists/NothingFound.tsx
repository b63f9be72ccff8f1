import { Text } from 'react-native';
import { TEXT_COLOR } from '@/utils/ThemeTokens';

/** Goes into an `EmptyState` that stands for the results of a search. */
export const NothingFound = ({ of: keyword }: { of: string }) => (
  <Text>
    抱歉，没有找到“<Text style={{ color: TEXT_COLOR.TEXT_BLUE_VIII_COLOR }}>{keyword}</Text>”相关信息
  </Text>
);
