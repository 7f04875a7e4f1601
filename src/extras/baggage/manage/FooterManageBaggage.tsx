/*
 * Shows one information row that opens a modal on special baggage, with a web page to go to and
 * the current flight for its metrics. Whether the modal is visible is kept here: the row sets it
 * and the modal's close callback clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { webPage } from '@/core/config/webPages';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { ModalInfoWithURL } from '@/reservation/offers/ModalInfoWithURL';

/** Sports equipment and instruments are not sold here; this tells where they are. */
export function FooterManageBaggage() {
  const { currentFlight } = useFlightDetail();
  const [modalVisible, setModalVisible] = useState(false);
  // The outer view carries the `fsExclude` class for session replay, so content moved outside this
  // view would no longer be covered by it.
  return (
    <View {...replayProps({ fsClass: fsClassValues.fsExclude })}>
      <CardList>
        <FlowRow
          icon={<CustomIcon name="SystemControlsInfo24" />}
          title="TH_F&F_MANAGE_BAGGAGE_ALERT_SPECIAL_BAGGAGE"
          onPress={() => setModalVisible(true)}
        />
      </CardList>
      <ModalInfoWithURL
        visible={modalVisible}
        alertTitle="TH_BAGS_SPECIAL_BAGGAGE"
        alertDescription="TH_BAGS_SPECIAL_BAGGAGE_DESC"
        alertButton="TH_BAGS_SPECIAL_BAGGAGE_OPT"
        urlModal={webPage('specialBags')}
        dataForMetrics={currentFlight}
        screenForMetrics="MANAGE_BAGGAGE"
        onCloseModal={() => setModalVisible(false)}
      />
    </View>
  );
}
