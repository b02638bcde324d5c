import { rowsOf } from '../table';
import { words } from '../words';

/** What the assistant suggests if it isn't sure. It understands each of these questions. */
export const choices = rowsOf(`
  Show my ID card | Mostrar mi tarjeta
  What is left of my deductible? | ¿Cuánto falta de mi deducible?
  What does a visit cost? | ¿Cuánto cuesta una consulta?
  What is covered? | ¿Qué cubre mi plan?
  My plan | Mi plan
  My claims | Mis reclamaciones
  Why was my claim denied? | ¿Por qué denegaron mi reclamación?
  Submit a claim | Presentar una reclamación
  Prior authorizations | Autorizaciones previas
  Who is my doctor? | ¿Quién es mi médico?
  Choose another doctor | Elegir otro médico
  Find a doctor | Buscar médico
  Talk to a nurse | Hablar con una enfermera
  My medicines | Mis medicinas
  My appointments | Mis citas
  Dentist | Dentista
  Mental health | Salud mental
  How much do I owe? | ¿Cuánto debo?
  Pay my bill | Pagar mi factura
  I can’t pay my bill | No puedo pagar mi factura
  My past payments | Mis pagos anteriores
  Autopay | Pago automático
  Money back | Devolución
  Documents and forms | Documentos y formularios
  Tax forms | Formularios de impuestos
  Change my address | Cambiar mi dirección
  I can’t sign in | No puedo iniciar sesión
  Rewards | Recompensas
  Who is on my plan? | ¿Quién está en mi plan?
  Add somebody to my plan | Agregar a alguien a mi plan
  Change my plan | Cambiar de plan
  Complaint | Queja
  Talk to a person | Hablar con una persona
`).map(([en, es]) => words(en, es));
