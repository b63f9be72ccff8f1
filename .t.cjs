/**
 * Measures how many milliseconds Babel needs for each pdf.js bundle, first bare and then with
 * Expo's web preset without and with the React Compiler, and how many terser needs to minify the
 * same source.
 */
const babel=require('/work/main/node_modules/@babel/core'); const fs=require('fs');
for (const f of ['pdf.worker.min.mjs','pdf.worker.mjs','pdf.mjs']) {
 const p='/work/main/node_modules/pdfjs-dist/legacy/build/'+f; const src=fs.readFileSync(p,'utf8');
 for (const [n,o] of [['none',{}],['expo web',{presets:[['babel-preset-expo',{}]],caller:{name:'metro',bundler:'metro',platform:'web',isDev:false,isServer:false,projectRoot:'/work/main',supportsReactCompiler:false}}],['with compiler',{presets:[['babel-preset-expo',{}]],caller:{name:'metro',bundler:'metro',platform:'web',isDev:false,isServer:false,projectRoot:'/work/main',supportsReactCompiler:true}}]]) {
  // With `code: false` Babel prints no output, so the time covers parsing and transforming only.
  const t=Date.now(); babel.transformSync(src,{filename:p,configFile:false,babelrc:false,compact:true,ast:true,code:false,cloneInputAst:false,...o}); console.log(f,n,Date.now()-t);
 }
 const t=Date.now(); require('/work/main/node_modules/terser').minify(src,{module:true}).then(()=>console.log(f,'terser',Date.now()-t));
}
