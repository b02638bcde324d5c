import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { getHelpedName } from '@/member/contracts';
import { getMedicareStatus } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { useMedicareWindow } from '../useMedicareWindow';

/** What the band says: the day that counts, whose it is, what it brings, and what waiting costs. */
function useDeadlineWords() {
  const texts = useTexts('ageInData');
  const name = useSelector(getHelpedName);
  const hasMedicare = useSelector(getMedicareStatus);
  const { today, dates, say } = useMedicareWindow();
  if (hasMedicare) return { title: texts.coveredTitle, text: texts.coveredText };
  if (!dates) return { title: texts.noBirthdayTitle, text: texts.noBirthdayText, note: texts.noBirthdayNote };

  const isPast = dates.birthday < today;
  const birthday = { day: say(dates.birthday) };
  const days = {
    opens: say(dates.opens),
    closes: say(dates.closes),
    deadline: say(dates.deadline),
    cover: say(dates.cover),
  };
  const words = {
    ahead: { text: texts.aheadText, note: texts.inTimeNote },
    open: { text: texts.openText, note: texts.inTimeNote },
    late: { text: texts.lateText, note: texts.lateNote },
    missed: { text: texts.missedText, note: texts.missedNote },
    again: { text: texts.lateText, note: texts.againNote },
  }[dates.state];
  return {
    title: fill(dates.state === 'missed' ? texts.signUpFrom : texts.signUpBy, days),
    whose: name
      ? fill(isPast ? texts.helpedWas65 : texts.helpedTurns65, { ...birthday, name })
      : fill(isPast ? texts.youWere65 : texts.youTurn65, birthday),
    text: fill(words.text, days),
    note: fill(words.note, days),
  };
}

export function Deadline() {
  const { title, whose, text, note } = useDeadlineWords();
  const color = colors.labelTertiary;
  return (
    <View style={styles.band}>
      <AppText variant="title" color={color}>
        {title}
      </AppText>
      <AppText color={color}>
        {whose ? (
          <AppText variant="bodyBold" color={color}>
            {`${whose} `}
          </AppText>
        ) : null}
        {text}
      </AppText>
      {note ? (
        <AppText variant="small" color={color} style={styles.note}>
          {note}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 8, padding: 20, backgroundColor: colors.backgroundStatusPrimary },
  note: { marginTop: 7 },
});
