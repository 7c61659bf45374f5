import { fileURLToPath } from 'node:url'
import { VantResolver } from '@vant/auto-import-resolver'
import vue from '@vitejs/plugin-vue'
import pxtorem from 'postcss-pxtorem'
import components from 'unplugin-vue-components/vite'
import { defineConfig } from 'vitest/config'
import { standIn } from './backend/plugin.ts'
import { codeFirst } from './scripts/code-first.ts'
import { compileHints } from './scripts/compile-hints.ts'
import { completeSettings } from './scripts/complete-settings.ts'
import { contentPolicy } from './scripts/content-policy.ts'
import { kitIcons } from './scripts/kit-icons.ts'
import { pdfAssets } from './scripts/pdf-assets.ts'
import { icons } from './src/assets/icons/plugin.ts'

export default defineConfig({
  base: './',
  // All components, the kit's too, are written with `setup`.
  define: { __VUE_OPTIONS_API__: 'false' },
  plugins: [
    vue(),
    // The kit's components and their styles come with the screens that use them.
    components({ dirs: [], dts: false, resolvers: [VantResolver()] }),
    icons(),
    kitIcons(),
    pdfAssets(),
    standIn(),
    codeFirst(),
    completeSettings(),
    compileHints(['index', 'home']),
    contentPolicy(),
  ],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  css: {
    postcss: {
      // The kit is drawn in px; in rem its sizes follow the reader's print size.
      plugins: [pxtorem({ rootValue: 10, propList: ['*'], minPixelValue: 2, exclude: (file: string) => !file.includes('/vant/') })],
    },
  },
  // Prepared at once: a part of the kit found later would reload the page under its reader.
  optimizeDeps: { include: ['vant/es', 'vant/es/*/style/index'] },
  build: {
    // The oldest phones that readers hold.
    target: ['chrome92', 'safari15.4'],
    chunkSizeWarningLimit: 700,
    rolldownOptions: {
      input: ['index.html', 'viewer.html'],
      output: {
        codeSplitting: {
          // What the homes need, and nothing else, comes in one file; what later screens share in another: fifty small ones take a phone longer.
          groups: [
            { name: 'home', test: /src\/(shell\/screens|shop\/index)\.ts/ },
            { name: 'shell', test: /src\/shell\/\w+\/|node_modules\/vant\//, minShareCount: 2 },
          ],
        },
      },
    },
  },
  test: { environment: 'happy-dom', testTimeout: 20_000, include: ['src/**/*.test.ts', 'backend/**/*.test.ts'], restoreMocks: true },
})
