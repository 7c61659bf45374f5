import { createStaticVNode } from 'vue'

/** Draws the markup that the page brings along: a screen of the application, without the application. */
const markup = document.querySelector('template')?.innerHTML ?? '<i></i>'

export default { render: () => createStaticVNode(markup, 1) }
