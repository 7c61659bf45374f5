import css from '@eslint/css'
import vue from 'eslint-plugin-vue'
import { defineConfig, globalIgnores } from 'eslint/config'
import typescript from 'typescript-eslint'

/** The rooms of the house, each above those that it may use. */
const coreRooms = ['entrance', 'library', 'phone', 'reader', 'clients', 'feedback', 'language', 'navigation', 'store']
const rooms = ['member', 'books', 'media', 'periodicals', 'shop', 'culture', 'medicine', 'participation']

const arrows = (files, group, message) => ({ files, rules: { 'no-restricted-imports': ['error', { patterns: [{ group, message }] }] } })
const outside = [...rooms, 'shell'].map((room) => `@/${room}/**`)

/** A component's styles are read as style sheets of their own, each at its place in the file. */
const component = vue.processors.vue
const withStyles = {
  meta: { name: 'components-with-styles' },
  preprocess: (text, file) => [
    ...component.preprocess(text, file),
    ...[...text.matchAll(/(?<=^<style[^>]*>)[^]*?(?=^<\/style>)/gm)].map((style) => ({ text: text.slice(0, style.index).replace(/.+/g, '') + style[0], filename: 'style.css' })),
  ],
  postprocess: ([whole, ...styles], file) => [...component.postprocess([whole], file), ...styles.flat()],
  supportsAutofix: true,
}

/** The oldest phones are of 2021; these they know all the same, or miss without a loss. */
const oldPhones = {
  available: 2021,
  allowProperties: ['backface-visibility', 'contain', 'outline', 'overflow-clip-margin', 'overscroll-behavior', 'resize', 'scrollbar-width', 'text-combine-upright', 'text-wrap', 'user-select'],
  allowPropertyValues: { 'overflow-wrap': ['anywhere'] },
  allowSelectors: ['backdrop', 'focus-visible'],
}

export default defineConfig(
  globalIgnores(['dist', 'android', 'ios', 'test-results', 'playwright-report', '.cache']),
  {
    files: ['**/*.{js,mjs,ts,vue}'],
    extends: [typescript.configs.recommended, vue.configs['flat/recommended']],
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
      'no-restricted-properties': ['error', ...['localStorage', 'sessionStorage'].map((object) =>
        ({ object, property: 'setItem', message: 'It throws when the device is full: `core/store/storage` writes.' }))],
    },
  },
  { files: ['**/*.vue'], languageOptions: { parserOptions: { parser: typescript.parser } }, processor: withStyles },
  { files: ['src/core/language/RichText.vue'], rules: { 'vue/no-v-html': 'off' } },
  { files: ['src/**'], ignores: ['**/*.css'], rules: { 'no-restricted-globals': ['error', 'structuredClone'] } },
  { files: ['src/**/*.css'], plugins: { css }, language: 'css/css', languageOptions: { tolerant: true }, rules: { 'css/use-baseline': ['error', oldPhones] } },
  { files: ['**/*.test.ts', 'tests/**', 'bench/**'], rules: { 'no-restricted-properties': 'off' } },
  ...coreRooms.map((room, at) => arrows(
    [`src/core/${room}/**/*.{ts,vue}`],
    [...outside, ...coreRooms.slice(0, at).flatMap((above) => [`../${above}`, `../${above}/**`, `@/core/${above}/**`])],
    `core/${room} uses only the rooms below it.`,
  )),
  arrows(['src/shell/**/*.{ts,vue}'], rooms.flatMap((room) => [`@/${room}`, `@/${room}/**`]), 'The shell knows no room.'),
  ...rooms.map((room) => arrows(
    [`src/${room}/**/*.{ts,vue}`],
    rooms.filter((other) => other !== room).flatMap((other) => [`@/${other}/*`, `!@/${other}/collections`]),
    'Another room gives its components through its index, and what can be searched in it through its collections.',
  )),
)
