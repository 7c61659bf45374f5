import { computed, reactive, ref } from 'vue'
import { phone } from '@/platform'
import { succeeded, type ClientReply } from '@/core/clients'
import { $toast } from '@/core/feedback'
import type { Id } from '@/core/store/types'
import { additions } from '@/shell/upload/additions'
import { askAddress, deleteAddress, saveAddress, type AddressForm, type KnownAddress } from '../api'
import { useAwaited } from '@/shell/widgets/useAwaited'
import { recorder } from '../record'

const record = recorder(39)

/** One address being written, changed or deleted; `done` is called once the back-end has taken it. */
export function useAddressForm(id: Id, done: () => void) {
  const form = reactive<AddressForm>({ name: '', tel: '', address: '', sheng_id: '', shi_id: '', qu_id: '', isdefault: 1 })
  const region = ref('')
  const { phase, reason, ask, again } = useAwaited<KnownAddress | null>()
  const busy = ref<'' | 'save' | 'delete'>('')

  if (id) {
    void ask(() => askAddress(id), ({ data }) => {
      if (!data) return
      const { name = '', tel = '', address = '', sheng_id = '', shi_id = '', qu_id = '', isdefault, addressstr = '' } = data
      Object.assign(form, { name, tel, address, sheng_id, shi_id, qu_id, isdefault: Number(isdefault) === 2 ? 2 : 1 })
      region.value = addressstr
    })
  } else phase.value = 'ready'

  /** Chosen from province to district; not every city has districts. */
  function place(chosen: ({ text?: Id, value?: Id } | undefined)[]) {
    const [sheng, shi, qu] = chosen
    Object.assign(form, { sheng_id: sheng?.value ?? null, shi_id: shi?.value ?? null, qu_id: qu?.value ?? null })
    region.value = chosen.flatMap((node) => node?.text ?? []).join('/')
  }

  async function send(what: 'save' | 'delete', said: string, request: () => Promise<ClientReply>) {
    if (busy.value) return
    busy.value = what
    const reply = await request()
    if (!succeeded(reply)) {
      busy.value = ''
      return
    }
    $toast(said, 500, 'zh')
    additions.value += 1
    done()
  }

  function save() {
    record('点击保存地址按钮', id)
    return send('save', id ? '修改成功' : '添加成功', () => saveAddress(id, form))
  }

  async function remove() {
    record('点击删除地址按钮', id)
    if (await phone.choose('确认要删除吗?', ['确定', '取消'], '删除') !== 0) return
    record('点击删除地址确认按钮', id)
    await send('delete', '删除成功', () => deleteAddress(id))
  }

  const isDefault = computed({ get: () => form.isdefault === 2, set: (on) => (form.isdefault = on ? 2 : 1) })
  return { form, region, isDefault, phase, reason, again, busy, place, save, remove }
}
