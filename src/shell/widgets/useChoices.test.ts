import { nextTick, reactive } from 'vue'
import { expect, test, vi } from 'vitest'
import type { Choice, Chosen } from './choices'
import { useChoices } from './useChoices'

test('what hangs on another choice follows it, and only the answer for the newest counts', async () => {
  const answers = new Map<unknown, (found: Choice[]) => void>()
  const chosen = reactive<Chosen>({ hospital: 1 })
  const { offered, prepare } = useChoices({
    hospital: { choices: async () => [] },
    department: { after: 'hospital', choices: ({ hospital }) => new Promise((answer) => answers.set(hospital, answer)) },
  }, () => chosen)
  const answer = (hospital: unknown) => answers.get(hospital)?.([{ value: `of ${String(hospital)}`, label: '' }])

  void prepare('department')
  answer(1)
  await vi.waitFor(() => expect(offered.department).toMatchObject([{ value: 'of 1' }]))
  for (const hospital of [2, '']) {
    chosen.hospital = hospital
    await nextTick()
  }
  expect(offered.department, 'nothing of another hospital is offered meanwhile').toBeUndefined()
  answer('')
  answer(2)
  await vi.waitFor(() => expect(offered.department).toMatchObject([{ value: 'of ' }]))
})

test('a field whose choices were lost stays closed, and asks for them again', async () => {
  const choices = vi.fn<() => Promise<Choice[] | null>>().mockResolvedValueOnce(null).mockResolvedValue([])
  const { offered, prepare } = useChoices({ hospital: { choices } }, () => ({}))
  await expect(prepare('hospital')).rejects.toThrow()
  await prepare('hospital')
  expect(offered.hospital).toEqual([])
})
