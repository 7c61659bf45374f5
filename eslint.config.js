import vue from 'eslint-plugin-vue'
import { defineConfig, globalIgnores } from 'eslint/config'
import typescript from 'typescript-eslint'

/** The rooms of the house, each above those that it may use. */
const coreRooms = ['entrance', 'library', 'phone', 'reader', 'clients', 'feedback', 'language', 'navigation', 'store']
const rooms = ['member', 'books', 'media', 'periodicals', 'shop', 'culture', 'medicine', 'participation']

const arrows = (files, group, message) => ({ files, rules: { 'no-restricted-imports': ['error', { patterns: [{ group, message }] }] } })
const outside = [...rooms, 'shell'].map((room) => `@/${room}/**`)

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
  ...coreRooms.map((room, at) => arrows(
    [`src/core/${room}/**`],
    [...outside, ...coreRooms.slice(0, at).flatMap((above) => [`../${above}`, `../${above}/**`, `@/core/${above}/**`])],
    `core/${room} uses only the rooms below it.`,
  )),
  arrows(['src/shell/**'], rooms.flatMap((room) => [`@/${room}`, `@/${room}/**`]), 'The shell knows no room.'),
  ...rooms.map((room) => arrows(
    [`src/${room}/**`],
    rooms.filter((other) => other !== room).map((other) => `@/${other}/*`),
    'Another room gives its components through its index.',
  )),
)
