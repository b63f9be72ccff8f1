import { createContext, type ReactNode, type Ref, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

/** What an upload asks of the part of the form to which it belongs. */
export const FormPartContext = createContext({
  /** Returns the function that ends the hold. */
  hold: (): (() => void) => () => undefined,
  isSent: (): boolean => true,
});

interface FormPartProps {
  ref?: Ref<ViewInstance>;
  isShown: boolean;
  /** Whether the form sends what is in here. */
  isSent?: boolean;
  children: ReactNode;
}

/** A part of a form that comes and goes. What it uploads goes on while it is out of sight. */
export function FormPart({ ref, isShown, isSent = isShown, children }: FormPartProps) {
  const [uploads, setUploads] = useState(0);
  const newest = useRef(isSent);
  useLayoutEffect(() => {
    newest.current = isSent;
  });
  const [part] = useState(() => ({
    hold() {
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
