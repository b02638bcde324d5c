import 'pdfjs-dist/legacy/build/pdf.worker.mjs';

// The bundler writes this in place of `import.meta`, but defines it in the app's start only.
Object.assign(globalThis, { __ExpoImportMetaRegistry: { url: location.href } });
