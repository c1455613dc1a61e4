/*
 * Sets up how the game is served and built, and how it becomes an app that works offline. The test
 * configuration builds on these settings too.
 */
import { defineConfig } from 'vite';
import { VitePWA } from 'vite-plugin-pwa';
import { publishing, sortFiles } from './tools/publishing.ts';

/**
 * The worker is our own file, into which the plugin puts the list of files to keep. With
 * `injectRegister` null, the page has to register it itself. A file above 20 MB would be left off
 * that list.
 */
const installable = VitePWA({
  strategies: 'injectManifest',
  srcDir: 'src',
  filename: 'offline_worker.ts',
  injectRegister: null,
  injectManifest: {
    globPatterns: ['**/*.{html,js,css,json,woff2,jpg,png,gif,svg,ogg}'],
    maximumFileSizeToCacheInBytes: 20_000_000,
    manifestTransforms: [sortFiles],
    dontCacheBustURLsMatching: /assets\//, // they carry their fingerprint in their names
  },
  manifest: {
    id: './',
    name: 'Kestrune',
    short_name: 'Kestrune',
    description: 'An illustrated, partly voiced interactive story.',
    lang: 'en',
    categories: ['games', 'books'],
    display: 'fullscreen',
    orientation: 'landscape',
    background_color: '#0d0712',
    theme_color: '#000000',
    icons: [
      { src: 'resources/icons/icon-192.png', sizes: '192x192', type: 'image/png' },
      { src: 'resources/icons/icon-512.png', sizes: '512x512', type: 'image/png' },
      { src: 'resources/icons/icon-maskable-512.png', sizes: '512x512', type: 'image/png', purpose: 'maskable' },
    ],
  },
});

/**
 * The relative base lets the build run from any folder. `made` is served during development but
 * not copied by the build itself.
 */
export default defineConfig({
  base: './',
  publicDir: 'made',
  cacheDir: '.cache/vite',
  plugins: [publishing, installable],
  build: {
    target: 'es2022',
    copyPublicDir: false,
    assetsInlineLimit: 0,
    reportCompressedSize: false,
    chunkSizeWarningLimit: 2000,
  },
  server: { host: '127.0.0.1' },
});
