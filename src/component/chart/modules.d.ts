declare module 'echarts/lib/renderer/installSVGRenderer.js' {
  export const install: Parameters<typeof import('echarts/core').use>[0];
}
