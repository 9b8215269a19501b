export const NETWORK_REQUEST = '@@network-provider/NETWORK_REQUEST' as const;
export const NETWORK_STATUS_OFFLINE = '@@network-provider/NETWORK_STATUS_OFFLINE' as const;
export const NETWORK_STATUS_ONLINE = '@@network-provider/NETWORK_STATUS_ONLINE' as const;
export const NETWORK_UPDATE_REQUEST_STATUS =
  '@@network-provider/NETWORK_UPDATE_REQUEST_STATUS' as const;

export const NETWORK_STATUS = { OFFLINE: 'offline', ONLINE: 'online' } as const;
