import { useEffect, useEffectEvent } from "react";
import { trackUtmParams } from "../../analytics/crm/app";
import { campaignFields } from "../../analytics/pages/core";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import { startTrace, stopTrace } from "../../analytics/performance";
import { whenIdle } from "../../platform/idle";
import { useAdobeLoad } from "../../store/accessors";

export type PageLoadReport = {
  name: string;
  channel: string;
  /** The query of the link that opened the page, for its campaign. */
  urlParams?: Parameters<typeof campaignFields>[0];
  fields?: Parameters<typeof adobeLoadCommon>[2];
  /** Again when the screen gets another page; otherwise once for a visit. */
  forEachPath?: boolean;
};

export function usePageLoadReport(path: string, report?: PageLoadReport) {
  const { callOnce } = useAdobeLoad();
  const send = useEffectEvent((shown: string) => {
    if (!report || !callOnce(report.forEachPath ? shown : undefined)) return;
    const { name, channel, urlParams, fields } = report;
    whenIdle(() => {
      const campaign = campaignFields(urlParams);
      if (campaign.utm_tracking && urlParams) trackUtmParams(campaign.utm_tracking, urlParams);
      adobeLoadCommon(name, channel, { ...fields, ...campaign });
    });
  });
  useEffect(() => send(path), [path]);
}

/** Measures each load, until the page is there, has failed or is left. */
export function usePageTrace(loadingPath: string | false, name?: string) {
  useEffect(() => {
    if (!name || !loadingPath) return;
    const trace = startTrace(name);
    return () => void trace.then(stopTrace);
  }, [name, loadingPath]);
}
