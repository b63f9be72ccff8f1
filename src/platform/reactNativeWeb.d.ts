declare module 'react-native-web' {
  /** An element of the page with styles and handlers as views have them. */
  export function unstable_createElement(name: string, props: object): import('react').ReactElement;
}
