import vue from 'eslint-plugin-vue'
import { defineConfig, globalIgnores } from 'eslint/config'
import typescript from 'typescript-eslint'

export default defineConfig(
  globalIgnores(['dist', 'test-results', 'playwright-report', '.cache']),
  typescript.configs.recommended,
  vue.configs['flat/recommended'],
  { files: ['**/*.vue'], languageOptions: { parserOptions: { parser: typescript.parser } } },
  {
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      'vue/multi-word-component-names': 'off',
      // Properties keep the names that other screens and the back-end know.
      'vue/attribute-hyphenation': 'off',
      'vue/prop-name-casing': 'off',
      'vue/v-on-event-hyphenation': 'off',
      // An optional property says so in its type.
      'vue/require-default-prop': 'off',
      // A short line may stay one.
      'vue/max-attributes-per-line': 'off',
      'vue/singleline-html-element-content-newline': 'off',
      'vue/html-self-closing': 'off',
      // Markup from outside is drawn in one place, which cleans it.
      'vue/no-v-html': 'error',
    },
  },
  { files: ['src/core/language/RichText.vue'], rules: { 'vue/no-v-html': 'off' } },
)
