interface TransportationBenefit {
  planType: string;
  groupNumber: string;
  corporateEntityCode: string;
}

const benefit = (planType: string, groupNumber: string, region: string): TransportationBenefit => ({
  planType,
  groupNumber,
  corporateEntityCode: `${region}1`,
});

/** One plan for each kind of transportation benefit, by policy id. They are all Dolores's. */
export const transportationBenefits: Record<string, TransportationBenefit> = {
  '8210530011': benefit('HMO', 'VCAIDT', 'QV'),
  '8210530021': benefit('Varnholm Dual Care', '0927ID', 'QV'),
  '8210530022': benefit('Xandrel Medicaid', 'X72100', 'QX'),
  '8210530023': benefit('Zorvath Pellum', 'ZCAIDS', 'QZ'),
  '8210530024': benefit('Zorvath Pellum Kids', 'ZCAIDT', 'QZ'),
  '8210530025': benefit('Zorvath CHIP', 'ZCAIDC', 'QZ'),
  '8210530026': benefit('Varnholm MAPD', 'MA1001', 'QV'),
  '8210530027': benefit('Wessary MAPD', 'MA1002', 'QW'),
  '8210530028': benefit('Xandrel MAPD', 'MA1003', 'QX'),
  '8210530029': benefit('Ystera MAPD', 'MA1004', 'QY'),
  '8210530030': benefit('Zorvath MAPD', 'MA1005', 'QZ'),
};
