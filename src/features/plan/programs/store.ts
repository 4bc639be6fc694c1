export { employeeAssistanceProgramApi } from './api';
