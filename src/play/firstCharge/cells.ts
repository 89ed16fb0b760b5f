/** The classes that layouts name by their paths. */
export { FirstChargeCell as 'play/firstCharge/FirstChargeCell' } from './FirstChargeCell'
