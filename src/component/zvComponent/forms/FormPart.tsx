import { createContext, type ReactNode, type Ref, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

/** Connects an upload with the `FormPart` around it. */
export const FormPartContext = createContext({
  /** Keeps the part mounted until the returned function is called. */
  keepMounted: (): (() => void) => () => undefined,
  isSent: (): boolean => true,
});

interface FormPartProps {
  ref?: Ref<ViewInstance>;
  isShown: boolean;
  /** Whether the form submits this part. */
  isSent?: boolean;
  children: ReactNode;
}

/** A part of a form that can be hidden. A hidden part stays mounted until its uploads end. */
export function FormPart({ ref, isShown, isSent = isShown, children }: FormPartProps) {
  const [uploads, setUploads] = useState(0);
  const newest = useRef(isSent);
  useLayoutEffect(() => {
    newest.current = isSent;
  });
  const [part] = useState(() => ({
    keepMounted() {
      setUploads((count) => count + 1);
      return () => setUploads((count) => count - 1);
    },
    isSent: () => newest.current,
  }));
  if (!isShown && !uploads) return null;
  return (
    <FormPartContext value={part}>
      <View ref={ref} collapsable={false} style={!isShown && styles.hidden}>
        {children}
      </View>
    </FormPartContext>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
