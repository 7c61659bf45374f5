/** The style sheet behind the address that `api/base/v1/appios/iconlink` answers. */
export { iconSheet } from '../src/assets/icons/sheet'
