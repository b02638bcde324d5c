/*
 * Shows one link in the app, as a PDF or as a web page, under a header that says whose page it is.
 * The link is first turned into a full address, and without one nothing else is drawn. Pages of
 * the plan wait for the state of its website, while other sites appear at once. What the web page
 * reports, such as its title, a failure or a visit to another site, comes back through callbacks
 * into the state kept here.
 */
import ExternalLink from 'lucide-react-native/icons/external-link';
import { useEffect, useState } from 'react';
import { Linking } from 'react-native';
import { PdfViewPage } from '@/components/files/PdfViewPage';
import { NoAddress } from '@/components/outside/NoAddress';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendScreenView } from '@/services/analytics';
import { isOfPlan } from '@/services/isOfPlan';
import { usePlanWebsite } from '@/session/planWebsite';
import { brand } from '@/themes/brand';
import { WebPage } from './WebPage';
import { webAddress } from './webAddress';

interface WebViewProps {
  responseURL?: string | null;
  /** Opens if the page doesn't load. */
  errorUrl?: string;
  /** Replaces the web page's own title or, on external sites, the site's name. */
  title?: string;
}

/** A web page inside the app, with a button to open it in the member's browser. */
export function WebView({ responseURL, errorUrl, title }: WebViewProps) {
  const texts = useTexts('pages');
  const [failedLink, setFailedLink] = useState<string>();
  const [guest, setGuest] = useState<string>();
  const [titled, setTitled] = useState<{ href: string; title: string }>();
  // Keeps the failed link instead of a flag, so a new responseURL gets its own try. Once the
  // errorUrl has taken over, onFail is left out below, and a second failure shows the error with
  // its retry.
  const hasFailed = errorUrl !== undefined && failedLink === responseURL;
  const address = webAddress(hasFailed ? errorUrl : responseURL);
  const website = usePlanWebsite();
  // Runs once per mount: a link that changes later is not counted as another view.
  useEffect(() => sendScreenView(NavigationService.getRouteName() ?? 'WebViewPage'), []);

  if (!address) return <NoAddress />;
  const { href, pathname } = address;
  // A title counts only for the address it was reported for, so the title of the last page never
  // appears over the next one.
  const ownTitle = titled?.href === href ? titled.title : '';
  const isOwn = isOfPlan(href);
  const site = isOwn ? ownTitle || brand.name : siteOf(href);
  const state = isOwn ? website.state : 'shown';
  return (
    <>
      <AppHeader
        text={guest ? siteOf(guest) : (title ?? site)}
        action={
          state === 'shown'
            ? {
                icon: ExternalLink,
                label: texts.openInBrowser,
                onPress: () => Linking.openURL(href).catch(() => {}),
              }
            : undefined
        }
      />
      {state !== 'shown' ? (
        <Screen>
          <PageState state={state} onRetry={website.retry} />
        </Screen>
      ) : /\.pdf$/i.test(pathname) ? (
        <PdfViewPage state="shown" document={{ address: href }} title={nameIn(pathname)} />
      ) : (
        <WebPage
          key={href}
          address={href}
          title={title ?? (ownTitle || site)}
          onGuest={setGuest}
          onTitle={told => setTitled({ href, title: told })}
          onFail={errorUrl && !hasFailed ? () => setFailedLink(responseURL ?? '') : undefined}
        />
      )}
    </>
  );
}

/** The name of a site as people know it, such as "example.com". */
const siteOf = (address: string) => new URL(address).hostname.replace(/^www\./, '');

/**
 * For "/docs/My%20Bill.pdf" this gives "My Bill". Only %20 is decoded, so other escapes stay as
 * they are.
 */
const nameIn = (path: string) => (path.split('/').at(-1) ?? '').replace(/\.pdf$/i, '').replaceAll('%20', ' ');
