export { lusandroEvents as events } from '../shared/lusandro';
