declare module 'react-native-web' {
  /** Creates a DOM element that accepts the styles and handlers of views. */
  export function unstable_createElement(name: string, props: object): import('react').ReactElement;
}
