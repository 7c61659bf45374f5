import { defineConfig, mergeConfig } from 'vite'
import { standIn } from '../../backend/plugin.ts'
import product from '../../vite.config.ts'

/** Parts that have no screen of their own yet: `vite --config tests/workbench/vite.config.ts --open /tests/workbench/`. */
export default mergeConfig(product, defineConfig({
  // Its back-end answers before the product's.
  plugins: [{ ...standIn('/tests/workbench/backend.ts'), name: 'workbench-backend', enforce: 'pre' }],
  cacheDir: 'node_modules/.vite-workbench',
  build: { rolldownOptions: { input: ['tests/workbench/index.html', 'tests/workbench/rooms.html'] } },
}))
