/** Members of the schema's unions. Without them the cache warns of each fragment that doesn't fit an answer. */
export const possibleTypes = {
  ActionLink: [
    'ActionExternalLink',
    'ActionExtraPage',
    'ActionInternalPage',
    'ActionSearch',
    'ActionViewCampaignSales',
    'ActionViewCombo',
    'ActionViewDepartment',
    'ActionViewFetchCustomUrl',
    'ActionViewFetchExternalUrl',
    'ActionViewFlyer',
    'ActionViewOmniCampaignSales',
    'ActionViewOrder',
    'ActionViewProduct',
    'ActionViewSales',
  ],
  CartItemChange: ['RemovedCartItemChange', 'UpdatedCartItemChange'],
  CartItemUpdate: ['PriceCartItemUpdate', 'QuantityCartItemUpdate'],
};
