import {
  createNavigatorFactory,
  type DefaultRouterOptions,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Pages lie over each other, and the covered ones stay as they are. The package's own view for browsers brings
 * headers, which no page of this app has, and takes longer to start and to open a page.
 */
function StackNavigator(props: DefaultRouterOptions & { children: ReactNode }) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    <View style={styles.stack}>
      {state.routes.map(({ key }, index) => {
        const isCovered = index !== state.index;
        return (
          <View key={key} aria-hidden={isCovered} style={[styles.page, isCovered && styles.covered]}>
            {descriptors[key]?.render()}
          </View>
        );
      })}
    </View>,
  );
}

export const createStack = createNavigatorFactory(StackNavigator);

const styles = StyleSheet.create({
  stack: { flex: 1 },
  page: { ...StyleSheet.absoluteFill, backgroundColor: '#FFFFFF' },
  covered: { display: 'none' },
});
