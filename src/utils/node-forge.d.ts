// The published types describe the whole library; these are the parts that are loaded one by one.
declare module 'node-forge/lib/forge' {
  import * as forge from 'node-forge';
  export default forge;
}
declare module 'node-forge/lib/des';
declare module 'node-forge/lib/rsa';
declare module 'node-forge/lib/sha256';
