import type { TextTree } from '../texts';

/** The filter screens of claims, prescriptions, prior authorizations and referrals. */
export const filtersComponentTexts = {
  dateRange: {
    from: { en: 'From', es: 'Desde' },
    to: { en: 'To', es: 'Hasta' },
    currentYear: { en: 'Current year', es: 'Año actual' },
    previousYear: { en: 'Previous year', es: 'Año anterior' },
    lastNumDays: { en: 'Yesterday', es: 'Ayer' },
    lastNumDays_plural: { en: 'Last {{ count }} days', es: 'Últimos {{ count }} días' },
    lastNumMonths: { en: 'Last month', es: 'El mes pasado' },
    lastNumMonths_plural: { en: 'Last {{ count }} months', es: 'Últimos {{ count }} meses' },
  },
  filterDateRange: {
    filterLabel: { en: 'Date Range', es: 'Período' },
    editFilterLabel: { en: 'Select Date Range', es: 'Seleccionar período' },
  },
  filters: {
    apply: { en: 'Apply', es: 'Aplicar' },
    cancel: { en: 'Cancel', es: 'Cancelar' },
    reset: { en: 'Reset', es: 'Restablecer' },
  },
  claimInsuranceCategoryFilter: {
    filterLabel: { en: 'Claim Type', es: 'Tipo de reclamación' },
    coverageTypeMedical: { en: 'Medical', es: 'Médica' },
    coverageTypeDental: { en: 'Dental', es: 'Dental' },
    coverageTypePrescription: { en: 'Pharmacy', es: 'Farmacia' },
  },
  claimInsuranceStatusFilter: {
    filterLabel: { en: 'Claim Status', es: 'Estado de la reclamación' },
  },
  claimsFiltersContainer: {
    screenHeading: { en: 'Claims Filters', es: 'Filtros' },
    headingLeftLabel: { en: 'Cancel', es: 'Cancelar' },
    headingRightLabel: { en: 'Reset', es: 'Restablecer' },
    applyButtonLabel: { en: 'Apply', es: 'Aplicar' },
  },
  filterDateRangeScreen: {
    screenHeading: { en: 'Date Range', es: 'Período' },
    headingLeftLabel: { en: 'Cancel', es: 'Cancelar' },
    headingRightLabel: { en: 'Apply', es: 'Aplicar' },
    customDateRangeCheckboxLabel: { en: 'Custom date range', es: 'Período personalizado' },
  },
  filterMember: {
    filterLabel: { en: 'Member', es: 'Miembro' },
    editFilterLabel: { en: 'Select Member', es: 'Seleccionar miembro' },
  },
  filterMemberScreen: {
    screenHeading: { en: 'Members', es: 'Miembros' },
    headingLeftLabel: { en: 'Cancel', es: 'Cancelar' },
    headingRightLabel: { en: 'Apply', es: 'Aplicar' },
    allMembersCheckboxLabel: { en: 'All Members', es: 'Todos los miembros' },
  },
  filterPrescriber: {
    filterLabel: { en: 'Prescriber', es: 'Recetado por' },
    screenHeading: { en: 'Prescribers', es: 'Recetado por' },
    editFilterLabel: { en: 'Select Prescriber', es: 'Seleccionar médico' },
    allPrescribersCheckboxLabel: { en: 'All Prescribers', es: 'Todos los médicos' },
  },
  filterProvider: {
    filterLabel: { en: 'Provider', es: 'Proveedor' },
    editFilterLabel: { en: 'Select Provider', es: 'Seleccionar proveedor' },
  },
  filterProviderScreen: {
    screenHeading: { en: 'Providers', es: 'Proveedores' },
    headingLeftLabel: { en: 'Cancel', es: 'Cancelar' },
    headingRightLabel: { en: 'Apply', es: 'Aplicar' },
    allProvidersCheckboxLabel: { en: 'All Providers', es: 'Todos los proveedores' },
  },
  filterStatus: {
    filterLabel: { en: 'Status', es: 'Estado' },
  },
  filterSort: {
    filterLabel: { en: 'Sort', es: 'Ordenar' },
    fillDate: { en: 'Fill Date', es: 'Fecha de surtido' },
    nextRefillDate: { en: 'Next Refill Date', es: 'Fecha del próximo resurtido' },
    aToZ: { en: 'A-Z', es: 'A-Z' },
  },
  prescriptionFilters: {
    screenHeader: { en: 'Medicine Cabinet Filters', es: 'Filtros' },
  },
  rxStatusFilter: {
    filterLabel: { en: 'Rx Status', es: 'Estado de la receta' },
  },
} satisfies TextTree;
