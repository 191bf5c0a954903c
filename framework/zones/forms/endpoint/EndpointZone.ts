/*
 * Asks a service for data and offers the state of the request, with its answer or its failure, to
 * what stands inside the zone. The options become a request, or undefined while the address is
 * incomplete, and `requestOn` decides which effect sends it. Requests that only read go through
 * the answers kept on the device; a form's go through `sendOnce`, and their outcome is reported to
 * the form's store as well.
 */
import { useStore } from '@framework/cellary';
import { useSignInEffect } from '@framework/commerce/customer-changes';
import { textBinding, unknownBinding } from '@framework/data-binding/bindings';
import { useParseDqlRecord } from '@framework/data-binding/use-parse-dql-record';
import { CORS_REQUIRED, HttpContext, TLNetwork } from '@framework/network';
import { useLoad } from '@framework/zones/use-load';
import { type ZoneModel, zone } from '@framework/zones/zone';
import { toSecureAddress } from '@platform/secure-address';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { throughKept } from './kept-answers';
import { reportAnswers } from './report-answers';
import { type EndpointOptions, type EndpointRequest, isReading, toRequest } from './request';
import { sendOnce } from './send-once';

interface EndpointZoneProps extends EndpointOptions {
  /** Once at the start, again with each change of the request, or whenever the form around it is submitted. */
  requestOn?: 'load' | 'update' | 'submit';
  /** For services that a browser can't reach by itself. */
  useProxy?: boolean;
}

function useEndpoint({
  url,
  method,
  headers,
  body: givenBody,
  contentType,
  requestOn = 'load',
  useProxy,
}: EndpointZoneProps): ZoneModel {
  // Made once for the life of the zone, so `useProxy` counts as it was at the first render.
  const [network] = useState(
    () => new TLNetwork({ context: new HttpContext().set(CORS_REQUIRED, useProxy) }),
  );
  const body = useParseDqlRecord(givenBody);
  const request = useMemo(
    () => toRequest({ url, method, headers, body, contentType }),
    [url, method, headers, body, contentType],
  );
  const { status, payload: data, failure: error, load } = useLoad<unknown>();

  // Being async, it turns the refusal of an address into a rejection, which then shows as a
  // failure like that of the service.
  const answerTo = async (wanted: EndpointRequest, mayBeKept = false) => {
    const address = toSecureAddress(wanted.url);
    if (!address) throw new Error('Published pages send nothing to an address without https');
    const send = async () => (await network.request({ ...wanted, url: address })).data;
    return mayBeKept ? throughKept(address, send) : send();
  };
  const ask = useEffectEvent((wanted = request) => {
    if (wanted) load(() => answerTo(wanted, isReading(wanted)));
  });
  // Kept in state because it remembers the last request between renders. It passes the request
  // alone, so `mayBeKept` stays false and a form's answer is neither read from the device nor
  // stored there.
  const [sendForm] = useState(() => sendOnce(answerTo));
  const submit = useEffectEvent(async () => {
    if (!request) throw new Error('The form has no address to go to');
    const answer = sendForm(request);
    // Hands over the promise that is already under way, so that the zone and the form share one
    // request.
    load(() => answer);
    return answer;
  });

  // The request is no dependency: a later change of it sends nothing in this mode.
  useEffect(() => {
    if (requestOn === 'load') ask();
  }, [requestOn]);
  // An incomplete request is undefined and is skipped; the effect runs again when it changes.
  useEffect(() => {
    if (requestOn === 'update') ask(request);
  }, [requestOn, request]);
  useSignInEffect(() => {
    // What changes something isn't sent again.
    if (['load', 'update'].includes(requestOn) && request && isReading(request)) ask();
  });
  const form = useStore();
  // The cleanup matters: an effect left registered would send the form a second time with each
  // submission.
  useEffect(() => {
    if (requestOn !== 'submit') return;
    const reports = form.registerEffect(reportAnswers(() => submit()));
    return () => reports.unsubscribe();
  }, [requestOn, form]);

  const value = useMemo(() => {
    // The answer is added only after a success and the error only after a failure, so neither is
    // offered in another state.
    const about = { url, loadingState: status };
    if (status === 'success') return { ...about, data };
    return status === 'failure' ? { ...about, error } : about;
  }, [url, status, data, error]);
  return { state: status, tags: ['EndpointZone', status], value };
}

/** Shows what a service answers. */
export const EndpointZone = zone({ url: textBinding, body: unknownBinding }, useEndpoint, {
  isAnchor: false,
});
