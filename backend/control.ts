import { settings } from '@/settings'
import { Media } from './endpoint'
import { faults, type Fault } from './faults'
import { forget, worldOf } from './world'

/** What tests and people do to the stand-in itself, for the world of their browser. */
export type Control = (world: string, sent: Partial<Fault>, paths: string[]) => unknown

/**
 * Sets, ends or merely lists faults, depending on path and clear. When the page loads it posts an
 * empty body: neither branch runs, and the answer is the present list.
 */
function setFault(world: string, { path, clear, ...fault }: Partial<Fault>): Fault[] {
  const known = faults(worldOf(world))
  // This test comes first because a call that ends a fault also carries its path, and would
  // otherwise store a new one.
  if (path && clear) known.delete(path)
  else if (path) known.set(path, { path, ...fault })
  // A second fault for a path replaces the first whole: late 500 and then kind 400 leaves the kind
  // without the delay.
  return [...known.values()]
}

/** Answers wrongly, late or not at all, by hand. */
const page = (paths: string[]) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Stand-in back-end</title><base href="${settings.backend}">
<style>
  body { max-width: 46em; margin: 0 auto; padding: 24px; background: #f6f4f1; color: #2b2622; font: 15px/1.6 system-ui, sans-serif }
  form, li { display: flex; flex-wrap: wrap; gap: 8px; align-items: end; padding: 12px; margin-bottom: 8px; border-radius: 12px; background: #fff }
  label { display: grid; font-size: 12px; color: #75695f } label:first-child { flex: 1 1 100% } ul { padding: 0 } li code { flex: 1 }
  input, select, button { padding: 8px; border: 1px solid #ebe6e0; border-radius: 6px; background: #fff; font: inherit } button { cursor: pointer }
</style>
<h1>Stand-in back-end</h1>
<form>
  <label>Path (* for every one) <input name="path" list="paths" required></label>
  <label>Answer <select name="kind"><option value="">the truth<option>300<option>400<option>500<option>broken<option>never<option>down</select></label>
  <label>Late, ms <input name="late" type="number" min="0"></label>
  <label>Times (empty: always) <input name="times" type="number" min="1"></label>
  <button>Set</button>
</form>
<ul></ul>
<button id="forget">Forget what readers changed</button>
<button id="parcels">Send off what was paid for</button>
<datalist id="paths">${paths.map((path) => `<option>${path}`).join('')}</datalist>
<script>
  const post = (path, body = {}) => fetch(path, { method: 'POST', body: JSON.stringify(body) }).then((answer) => answer.json())
  const show = (faults) => document.querySelector('ul').replaceChildren(...faults.map((fault) => {
    const [row, text, end] = ['li', 'code', 'button'].map((name) => document.createElement(name))
    text.textContent = JSON.stringify(fault)
    end.textContent = 'End'
    end.onclick = () => post('__faults', { path: fault.path, clear: true }).then(show)
    row.append(text, end)
    return row
  }))
  document.forms[0].onsubmit = (event) => {
    event.preventDefault()
    const { path, kind, late, times } = Object.fromEntries(new FormData(event.target))
    post('__faults', { path, kind: Number(kind) || kind || undefined, late: Number(late) || undefined, times: Number(times) || undefined }).then(show)
  }
  document.querySelector('#forget').onclick = () => post('__forget').then(show)
  document.querySelector('#parcels').onclick = () => post('__parcels')
  post('__faults').then(show)
</script></html>`

/**
 * The script of the page posts to these names, so a key renamed here must be renamed there too.
 */
export const controls: Record<string, Control> = {
  '': (_world, _sent, paths) => new Media('text/html; charset=utf-8', page(paths)),
  '__faults': setFault,
  '__forget': (world) => {
    forget(world)
    // The page hands this answer to its show function, which maps over it, so it has to be an
    // array; an empty one clears the list.
    return []
  },
}
