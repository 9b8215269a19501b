import { createRequestAction } from 'app/state/network/actions';
import { FETCH_CURRENT_ACCOUNT, REGISTER_DEVICE_TOKEN } from 'app/state/appState/startupConstants';
import { AppConfig } from 'app/utils/config';

export interface DeviceTokenRegistration {
  token: string; // what the push service calls this device
  os: string;
  currentSession: string;
}

export const registerDeviceToken = ({ token, os, currentSession }: DeviceTokenRegistration) =>
  createRequestAction(REGISTER_DEVICE_TOKEN, {
    url: `${AppConfig.apiURL}/me/device/`,
    method: 'POST',
    data: { deviceToken: token, type: os },
    headers: { Authorization: currentSession },
  });

export const fetchCurrentAccount = (currentSession: string) =>
  createRequestAction(FETCH_CURRENT_ACCOUNT, {
    url: `${AppConfig.apiURL}/me`,
    method: 'GET',
    headers: { Authorization: currentSession },
  });
