import { defineConfig } from 'vite';

export default defineConfig({
  base: './',
  publicDir: 'made',
  cacheDir: '.cache/vite',
  build: { target: 'es2022', assetsInlineLimit: 0, reportCompressedSize: false, chunkSizeWarningLimit: 2000 },
  server: { host: '127.0.0.1' },
});
